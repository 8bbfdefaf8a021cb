/** Addresses that open the app. */
export type IncomingLinks = {
  /** The address that started the app, if one did. May reject. */
  launchUrl(): Promise<string | null>;
  /** Addresses that arrive while the app runs. Gives the way to stop listening. */
  listen(onUrl: (url: string) => void): () => void;
};
