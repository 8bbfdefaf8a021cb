import { sessionStore } from '@/device/session-store';

/** JSON values that last as long as the app runs. */
export const getSessionStorage = () => ({
  /** Null when nothing is there. Throws on a text that isn't JSON. */
  get: (key: string): unknown => JSON.parse(sessionStore.get(key) ?? 'null'),
  set: (key: string, value: unknown): void => sessionStore.set(key, JSON.stringify(value)),
  remove: (key: string): void => sessionStore.remove(key),
  /** Removes everybody's values. */
  clear: (): void => sessionStore.clear(),
});
