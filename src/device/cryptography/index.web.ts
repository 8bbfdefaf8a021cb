import type { Cryptography } from './types';

const randomBytes = (length: number) => crypto.getRandomValues(new Uint8Array(length));

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');

// The browser's own digests and UUIDs are missing on a page that came without TLS from another machine.
export const cryptography: Cryptography = {
  randomBytes,
  uuid: () => {
    const bytes = randomBytes(16);
    bytes[6] = ((bytes[6] ?? 0) & 0x0f) | 0x40;
    bytes[8] = ((bytes[8] ?? 0) & 0x3f) | 0x80;
    return toHex(bytes).replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
  },
  sha256: async (text) => {
    const { sha256 } = await import('./digests');
    return toHex(sha256(new TextEncoder().encode(text)));
  },
  md5: async (bytes) => {
    const { md5 } = await import('./digests');
    return md5(bytes);
  },
};
