/** Reads files that a picker has named. */
export type Files = {
  readBase64(uri: string): Promise<string>;
  readBytes(uri: string): Promise<Uint8Array>;
  readBlob(uri: string): Promise<Blob>;
};
