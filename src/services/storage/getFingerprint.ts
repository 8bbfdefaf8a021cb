import { cryptography } from '@/device/cryptography';
import { createStorageGetter } from './createStorageGetter';
import { keys } from './keys';

const getStorage = createStorageGetter();

const findOrMakeFingerprint = async (): Promise<string> => {
  const storage = await getStorage();
  try {
    const stored = await storage.getItem(keys.FINGERPRINT);
    if (typeof stored === 'string' && stored) return stored;
  } catch {
    // The stored one can't be read now and may be read at the next start, so this one must not replace it.
    return cryptography.uuid();
  }
  const made = cryptography.uuid();
  await storage.setItem(keys.FINGERPRINT, made).catch(() => undefined);
  return made;
};

let fingerprint: Promise<string> | undefined;

/** The installation's random id, looked up or made once a run. Calls to the server wait for it, so it never rejects. */
export const getFingerprint = (): Promise<string> => {
  fingerprint ??= findOrMakeFingerprint();
  return fingerprint;
};
