/** Opens addresses outside the app. */
export type Links = {
  /** False when nothing answers the address, or when its scheme is not one that we open. */
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<void>;
};
