import { createStorageGetter } from '@/services/storage/createStorageGetter';
import { createSessionKeeper } from '@/services/tracking/createSessionKeeper';
import { now } from '../utils/date';

const session = createSessionKeeper({ getStorage: createStorageGetter(), now });

export const {
  create: createSessionId,
  isExpired: isSessionIdExpired,
  save: updateSessionId,
  touch: updateSessionIdCreatedAt,
} = session;

/** The id of the older application's session. Every event and every call to the server carries it. */
export const getSessionId = async (): Promise<string> => {
  const { uuid } = await session.getSession();
  return uuid;
};
