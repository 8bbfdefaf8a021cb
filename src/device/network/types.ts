/** Reachability of the network. */
export type Network = {
  /** `connected` is null while the device can't tell. */
  listen(onChange: (connected: boolean | null) => void): () => void;
};
