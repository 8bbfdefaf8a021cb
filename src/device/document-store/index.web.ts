import type { DocumentStore } from './types';

/** Readable by whoever uses this browser: the browser version is for trying and testing. */
export const documentStore: DocumentStore = {
  getItem: async (name) => localStorage.getItem(name) || null,
  setItem: async (name, text) => localStorage.setItem(name, text),
  removeItem: async (name) => localStorage.removeItem(name),
};
