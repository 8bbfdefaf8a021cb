import { cryptography } from '@/device/cryptography';
import { toBase64 } from '../primitives/bytes';

const alphabet = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-._~';

const pairsOf = (hex: string): string[] => hex.match(/../g) ?? [];

/** The secret that shows, when a code is exchanged, that whoever asked for it is the one who redeems it. */
export const generateCodeVerifier = (): string =>
  Array.from(cryptography.randomBytes(64), (byte) =>
    alphabet.charAt(Math.floor((byte * (alphabet.length - 1)) / 255)),
  ).join('');

/** What the authorization server may know of the verifier beforehand: its digest, in base64 for URLs. */
export const computeCodeChallenge = async (verifier: string): Promise<string> => {
  const digest = pairsOf(await cryptography.sha256(verifier)).map((pair) => Number.parseInt(pair, 16));
  return toBase64(Uint8Array.from(digest)).replaceAll('+', '-').replaceAll('/', '_').replaceAll('=', '');
};

export const generateNonce = (): string =>
  Array.from(cryptography.randomBytes(12), (byte) => byte.toString(16).padStart(2, '0')).join('');
