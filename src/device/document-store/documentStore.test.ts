/*
 * Runs the phone's document store against a disk kept in memory, through a first start, a locked
 * key store and a restored backup. The mocked modules share `mockDisk`, and `startApp` loads the
 * store's module afresh, so a second call within a test acts as a restart of the app on the same
 * disk.
 */
import type { DocumentStore } from './types';

/** What is on the phone's disk: stores by their key, the key store, and what an earlier version left in plain text. */
const mockDisk = {
  encrypted: new Map<string, Map<string, string>>(),
  key: null as string | null,
  plain: {} as Record<string, string>,
  isLocked: false,
};

// Jest lifts these mocks above the imports and lets their factories refer to an outer variable
// only if its name begins with `mock`.
jest.mock('react-native-mmkv', () => ({
  createMMKV: ({ encryptionKey }: { encryptionKey: string }) => {
    // Texts are filed under their key, so opening with another key finds an empty store instead of
    // the old texts.
    const texts = mockDisk.encrypted.get(encryptionKey) ?? new Map<string, string>();
    mockDisk.encrypted.set(encryptionKey, texts);
    return {
      getString: (name: string) => texts.get(name),
      set: (name: string, text: string) => texts.set(name, text),
      remove: (name: string) => texts.delete(name),
    };
  },
  deleteMMKV: () => mockDisk.encrypted.clear(),
}));

jest.mock('expo-secure-store', () => ({
  getItemAsync: async () => {
    if (mockDisk.isLocked) throw new Error('locked');
    return mockDisk.key;
  },
  setItemAsync: async (_name: string, key: string) => {
    mockDisk.key = key;
  },
}));

jest.mock('expo-crypto', () => ({
  getRandomBytes: (length: number) => crypto.getRandomValues(new Uint8Array(length)),
}));

jest.mock('@react-native-async-storage/async-storage', () => ({
  getAllKeys: async () => Object.keys(mockDisk.plain),
  multiGet: async (names: string[]) => names.map((name) => [name, mockDisk.plain[name]]),
  multiRemove: async (names: string[]) => {
    for (const name of names) delete mockDisk.plain[name];
  },
}));

/**
 * The store keeps its opened state in a module variable. Only a separate module registry gives a
 * store that has to ask for the key again.
 */
const startApp = (): DocumentStore => {
  let store: DocumentStore | undefined;
  jest.isolateModules(() => {
    store = require('./index').documentStore;
  });
  if (!store) throw new Error('The store did not load.');
  return store;
};

beforeEach(() => {
  Object.assign(mockDisk, { encrypted: new Map(), key: null, plain: {}, isLocked: false });
});

test('what an earlier version left in plain text is read, and afterwards only the encrypted store has it', async () => {
  mockDisk.plain = { document: '{"generic":{"role":"MERCHANT"}}' };
  expect(await startApp().getItem('document')).toBe('{"generic":{"role":"MERCHANT"}}');
  expect(mockDisk.plain).toEqual({});
  // 16 random bytes, written as two hexadecimal digits each.
  expect(mockDisk.key).toHaveLength(32);
  // The plain texts are gone by now, so this start can find the text only with the saved key.
  expect(await startApp().getItem('document')).toBe('{"generic":{"role":"MERCHANT"}}');
});

test('a locked key store refuses, and loses nothing', async () => {
  await startApp().setItem('document', 'text');
  const store = startApp();
  mockDisk.isLocked = true;
  await expect(store.getItem('document')).rejects.toThrow('locked');
  mockDisk.isLocked = false;
  // The same store is asked again: had it kept the rejected promise, this read would fail too.
  expect(await store.getItem('document')).toBe('text');
});

test('texts that a backup brought without their key are given up', async () => {
  await startApp().setItem('document', 'text');
  // The encrypted texts stay while their key goes. The next start finds no key, clears them and
  // saves a new key.
  mockDisk.key = null;
  const store = startApp();
  expect(await store.getItem('document')).toBeNull();
  await store.setItem('document', 'new');
  expect(await startApp().getItem('document')).toBe('new');
});
