import { readTokens } from '@/services/session/tokenStore';
import { keys } from '@/services/storage/keys';
import { getStorage } from '../model/storage/getStorage';
import { saveAuthenticationClaims, saveAuthenticationVersion } from './authenticationClaims';

/** Former versions of the app stored no claims: theirs stand in the access token. */
export const hydrateLegacyAuthentication = async (): Promise<void> => {
  const tokens = await readTokens();
  const storage = await getStorage();
  if (!tokens || (await storage.getItem(keys.AUTHENTICATION_VERSION))) return;
  await saveAuthenticationClaims(tokens.access_token);
  await saveAuthenticationVersion('1');
};
