import { cryptography } from '@/device/cryptography';
import { noop } from '@/services/primitives/noop';
import { throttle } from '@/services/primitives/throttle';
import { keys } from '@/services/storage/keys';
import type { StoredDocument } from '@/services/storage/openDocument';

const LIFETIME = 30 * 60 * 1000;
const SAVING_PAUSE = 60 * 1000;

/** `createdAt` is the time of its last use. */
export type SessionRecord = { createdAt: string; uuid: string };

type Options = {
  getStorage: () => Promise<StoredDocument>;
  /** The time as this keeper's records write it. */
  now: () => string;
};

const isSessionRecord = (value: unknown): value is SessionRecord =>
  typeof value === 'object' &&
  value !== null &&
  'createdAt' in value &&
  typeof value.createdAt === 'string' &&
  'uuid' in value &&
  typeof value.uuid === 'string' &&
  value.uuid !== '';

/**
 * The session under which a tracker reports. It ends after half an hour without use and survives restarts. Trackers share
 * the stored record, but each keeps its own once it has read it.
 */
export const createSessionKeeper = ({ getStorage, now }: Options) => {
  let record: SessionRecord | undefined;
  let loading: Promise<void> | undefined;

  const load = async () => {
    const storage = await getStorage();
    const stored = await storage.getItem(keys.SESSION_ID).catch(noop);
    if (isSessionRecord(stored)) record = stored;
  };

  const create = (): SessionRecord => ({ createdAt: now(), uuid: cryptography.uuid() });

  const isExpired = ({ createdAt }: SessionRecord): boolean => Date.parse(createdAt) + LIFETIME < Date.parse(now());

  const touch = (session: SessionRecord): SessionRecord => ({ ...session, createdAt: now() });

  /** Never rejects: nobody would hear it of a save that was held back. */
  const save = throttle(async (session: SessionRecord): Promise<void> => {
    const storage = await getStorage();
    await storage.setItem(keys.SESSION_ID, session).catch(noop);
  }, SAVING_PAUSE);

  /** The session, used once more. Calls to the server wait for it, so it never rejects and never waits for the save. */
  const getSession = async (): Promise<SessionRecord> => {
    loading ??= load();
    await loading;
    const session = touch(record && !isExpired(record) ? record : create());
    record = session;
    save(session);
    return session;
  };

  return { create, getSession, isExpired, save, touch };
};
