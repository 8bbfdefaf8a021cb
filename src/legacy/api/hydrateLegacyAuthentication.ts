import { isRight } from '@/services/codecs/either';
import { getStorage } from '@/services/session/getStorage';
import { readTokens } from '@/services/session/tokenStore';
import { keys } from '@/services/storage/keys';
import {
  extractTarvelinoJwtPayload,
  saveAuthenticationClaims,
  saveAuthenticationVersion,
} from './authenticationClaims';

/**
 * Completes a login that is stored in part: the newer screens take a user without claims for a guest. If the app was
 * stopped in the middle of a login, they stand in the id token; former versions of the app had them in the access token.
 */
export const hydrateLegacyAuthentication = async (): Promise<void> => {
  const tokens = await readTokens();
  const storage = await getStorage();
  if (!tokens) return;
  const hasClaims = Boolean(await storage.getItem(keys.AUTHENTICATION_CLAIMS));
  if (!hasClaims && isRight(extractTarvelinoJwtPayload(tokens.id_token))) {
    await saveAuthenticationClaims(tokens.id_token);
    await saveAuthenticationVersion('2');
    return;
  }
  if (await storage.getItem(keys.AUTHENTICATION_VERSION)) return;
  await saveAuthenticationClaims(tokens.access_token);
  await saveAuthenticationVersion('1');
};
