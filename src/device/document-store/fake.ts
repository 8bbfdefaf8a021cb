/*
 * Keeps the texts in an object that a test can fill and inspect through `documentStoreFake`. An
 * empty text reads as null, just like an absent one.
 */
import { type Fake, operation, settable } from '../../testing/fakes';
import type { DocumentStore } from './types';

export const documentStoreFake = settable(() => ({ items: {} as Record<string, string> }));

export const documentStore: Fake<DocumentStore> = {
  getItem: operation(async (name: string) => documentStoreFake.items[name] || null),
  setItem: operation(async (name: string, text: string) => {
    documentStoreFake.items[name] = text;
  }),
  removeItem: operation(async (name: string) => {
    delete documentStoreFake.items[name];
  }),
};
