import type { DocumentStore } from '@/device/document-store/types';
import { MemoryStorage, PersistedStorage } from './backingStores';
import { keys } from './keys';

type OpenedStore = { persisted: boolean; store: DocumentStore };

/** The device's store if it takes a write, else a new one in memory. Never rejects: `onError` hears of the failure. */
export const openStore = async (onError: (error: Error) => void): Promise<OpenedStore> => {
  const persisted = await new Promise<DocumentStore>((onReady) => PersistedStorage({ onReady }));
  try {
    await persisted.setItem(keys.LOCAL_STORAGE_TEST, keys.LOCAL_STORAGE_TEST);
    await persisted.removeItem(keys.LOCAL_STORAGE_TEST);
    return { persisted: true, store: persisted };
  } catch (error) {
    onError(error instanceof Error ? error : new Error(String(error)));
    return { persisted: false, store: await new Promise<DocumentStore>((onReady) => MemoryStorage({ onReady })) };
  }
};
