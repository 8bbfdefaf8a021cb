import { t } from '@/services/codecs/t';
import { createStorageGetter } from '@/services/storage/createStorageGetter';
import { getFingerprint } from '@/services/storage/getFingerprint';
import { keys } from '@/services/storage/keys';

const getStorage = createStorageGetter();

const claimsCodec = t.type({ user: t.type({ uuid: t.string }) });

/** Whose groups they are: the user's, or those of the installation while nobody is logged in. */
export const readSeedIdentity = async (): Promise<string> => {
  const storage = await getStorage();
  const claims = await storage.getItem(keys.AUTHENTICATION_CLAIMS);
  return claimsCodec.is(claims) ? claims.user.uuid : getFingerprint();
};
