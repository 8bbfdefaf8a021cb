import type { SessionStore } from './types';

// In the browser too: a reload there is a new start of the app, and what a login leaves here ends with it.
const texts = new Map<string, string>();

export const sessionStore: SessionStore = {
  get: (name) => texts.get(name) ?? null,
  set: (name, text) => void texts.set(name, text),
  remove: (name) => void texts.delete(name),
  clear: () => texts.clear(),
};
