/** Secure random values and digests. Every operation may fail. */
export type Cryptography = {
  randomBytes(length: number): Uint8Array;
  /** A random UUID, version 4. */
  uuid(): string;
  /** SHA-256 of a text's UTF-8 bytes, as lower-case hexadecimal digits. */
  sha256(text: string): Promise<string>;
  md5(bytes: Uint8Array): Promise<Uint8Array>;
};
