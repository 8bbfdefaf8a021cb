/** Android's back key. */
export type BackButton = {
  /** `onBack` answers true when it has dealt with the press; otherwise the system does. */
  listen(onBack: () => boolean): () => void;
};
