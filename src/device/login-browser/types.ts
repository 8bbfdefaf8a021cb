export type LoginBrowserOutcome = { type: 'success'; url: string } | { type: 'closed' };

/** Shows an outside login page and waits for its redirect back to the app. */
export type LoginBrowser = {
  isAvailable(): Promise<boolean>;
  /** `url` of a success is the whole redirect address. Rejects when the page can't be shown. */
  open(url: string, redirectUri: string): Promise<LoginBrowserOutcome>;
};
