/** The longest wait that a timer takes; a browser fires at once for more. */
const longest = 2 ** 31 - 1;

/** A timer for any delay. Gives the operation that stops it. */
export const startLongTimer = (onEnd: () => void, delay: number): (() => void) => {
  let timer: ReturnType<typeof setTimeout>;
  const wait = (rest: number): void => {
    timer = setTimeout(() => (rest > longest ? wait(rest - longest) : onEnd()), Math.min(rest, longest));
  };
  wait(delay);
  return () => clearTimeout(timer);
};
