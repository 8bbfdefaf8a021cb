export type Size = { width: number; height: number };

/** Sizes in density-independent pixels. */
export type WindowSize = {
  window(): Size;
  /** The whole screen of the device, bars included. */
  screen(): Size;
  listen(onChange: (window: Size) => void): () => void;
};
