/*
 * Implements the app's cryptography with expo-crypto, handing random values straight through and
 * adapting the digests.
 */
import { CryptoDigestAlgorithm, digest, digestStringAsync, getRandomBytes, randomUUID } from 'expo-crypto';
import type { Cryptography } from './types';

export const cryptography: Cryptography = {
  randomBytes: getRandomBytes,
  uuid: randomUUID,
  sha256: (text) => digestStringAsync(CryptoDigestAlgorithm.SHA256, text),
  // The digest arrives as an ArrayBuffer; the contract wants bytes.
  md5: async (bytes) => new Uint8Array(await digest(CryptoDigestAlgorithm.MD5, new Uint8Array(bytes))),
};
