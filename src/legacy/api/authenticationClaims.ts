import { isLeft } from '@/services/codecs/either';
import { idTokenCodec } from '@/services/session/authenticationClaims';
import { readAuthSession } from '@/services/session/authSession';
import { getStorage } from '@/services/session/getStorage';
import { keys } from '@/services/storage/keys';

export const extractTarvelinoJwtPayload = (token: unknown) => idTokenCodec.decode(token);

/** Of a text that is no such token it stores nothing and raises. */
export const saveAuthenticationClaims = async (token: unknown): Promise<void> => {
  const claims = extractTarvelinoJwtPayload(token);
  if (isLeft(claims)) throw new Error('Failed to save claims. JWT token is not valid.');
  const storage = await getStorage();
  await storage.setItem(keys.AUTHENTICATION_CLAIMS, claims.right);
};

/** Where the stored claims are from: "1" an access token of former versions of the app, "2" an id token. */
export const saveAuthenticationVersion = async (version: '1' | '2'): Promise<void> => {
  const storage = await getStorage();
  await storage.setItem(keys.AUTHENTICATION_VERSION, version);
};

/** What was sent along with the authorizations of this run: an id token without one of them isn't ours. */
export const getStoredNonces = (): string[] => {
  try {
    return readAuthSession().nonces;
  } catch {
    return [];
  }
};
