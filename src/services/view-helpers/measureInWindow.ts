export type Frame = { x: number; y: number; width: number; height: number };

/** What a reference to a view holds. */
export type Measurable = {
  measureInWindow: (onMeasured: (x: number, y: number, width: number, height: number) => void) => void;
};

/** Tells where a view stands, once it is known. A view that isn't drawn yet, or no longer, tells nothing. */
export const measureInWindow = (view: Measurable | null | undefined, onMeasured: (frame: Frame) => void): void => {
  try {
    view?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height }));
  } catch {
    // There is no native view behind the reference.
  }
};
