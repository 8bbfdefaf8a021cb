/** Texts by name that survive a restart: private to the app and, on phones, encrypted. Every operation may reject. */
export type DocumentStore = {
  /** Null for an absent and for an empty text. */
  getItem(name: string): Promise<string | null>;
  setItem(name: string, text: string): Promise<void>;
  removeItem(name: string): Promise<void>;
};
