import { noop } from '@/services/primitives/noop';
import { openDocument, type StoredDocument } from './openDocument';
import { openStore } from './openStore';

type Options = {
  /** Hears once why the device's store can't be used; the entries then last as long as the app runs. */
  onError?: (error: Error) => void;
};

/** A package's access to the stored document. The getter gives the same document on every call and never rejects. */
export const createStorageGetter = ({ onError = noop }: Options = {}): (() => Promise<StoredDocument>) => {
  const storage = openStore(onError).then(({ store }) => openDocument(store));
  return () => storage;
};
