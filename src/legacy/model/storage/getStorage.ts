import { fromJS } from 'immutable';
import type { DocumentStore } from '@/device/document-store/types';
import { noop } from '@/services/primitives/noop';
import { openDocument, type StoredDocument } from '@/services/storage/openDocument';
import { openStore } from '@/services/storage/openStore';

/** The stored document with its objects and lists as immutable maps and lists. Takes immutable and plain values. */
export type DocumentStorage = StoredDocument & {
  /** False where the device keeps nothing: the entries are gone when the app stops. */
  persisted: boolean;
  store: DocumentStore;
};

export const DocumentStorage = ({
  persisted,
  store,
}: {
  persisted: boolean;
  store: DocumentStore;
}): DocumentStorage => {
  const document = openDocument(store);
  return { ...document, getItem: async (...entry) => fromJS(await document.getItem(...entry)), persisted, store };
};

export const getStoragePromise = async (): Promise<DocumentStorage> => DocumentStorage(await openStore(noop));

const storage = getStoragePromise();

/** The older application's one access to the stored document. */
export const getStorage = (): Promise<DocumentStorage> => storage;
