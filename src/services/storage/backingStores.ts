import { documentStore } from '@/device/document-store';
import type { DocumentStore } from '@/device/document-store/types';
import { Map } from '@/services/collections/immutable';

type StoreMaker = (options: { onReady: (store: DocumentStore) => void }) => void;

/** Texts that survive a restart. */
export const PersistedStorage: StoreMaker = ({ onReady }) => onReady(documentStore);

/** Texts that are gone when the app stops, for a device that refuses to keep them. */
export const MemoryStorage: StoreMaker = ({ onReady }) => {
  let items = Map<string, string>();
  onReady({
    getItem: async (name) => items.get(name) || null,
    setItem: async (name, text) => {
      items = items.set(name, text);
    },
    removeItem: async (name) => {
      items = items.remove(name);
    },
  });
};
