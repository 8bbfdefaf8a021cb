/** A file that the user has chosen, with its content. */
export type PickedFile = {
  dataUrl: string;
  mimeType: string;
  name: string;
  /** In bytes. */
  size: number;
};
