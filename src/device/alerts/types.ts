/** A system message with two answers. */
export type Alerts = {
  /** False when dismissed. */
  confirm(options: { title: string; message?: string; confirm: string; cancel: string }): Promise<boolean>;
};
