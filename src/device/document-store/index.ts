import AsyncStorage from '@react-native-async-storage/async-storage';
import { getRandomBytes } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK, getItemAsync, setItemAsync } from 'expo-secure-store';
import { createMMKV, deleteMMKV, type MMKV } from 'react-native-mmkv';
import type { DocumentStore } from './types';

const id = 'documents';
const keyName = 'documents-key';

const open = (encryptionKey: string) => createMMKV({ id, encryptionKey, encryptionType: 'AES-256' });

/** 32 letters, as long as a key of this cipher may be. */
const newKey = () => Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('');

/**
 * The first start with an encrypted store takes over what an earlier version of the app has left in plain text.
 * The plain texts go last, so that a start which is cut short begins anew and loses nothing.
 */
async function create(): Promise<MMKV> {
  // A backup may have brought texts back without their key. Nobody can read them any more.
  deleteMMKV(id);
  const key = newKey();
  const store = open(key);
  const names = await AsyncStorage.getAllKeys();
  for (const [name, text] of await AsyncStorage.multiGet(names)) {
    if (text) store.set(name, text);
  }
  await setItemAsync(keyName, key, { keychainAccessible: AFTER_FIRST_UNLOCK });
  if (names.length > 0) await AsyncStorage.multiRemove(names);
  return store;
}

let opening: Promise<MMKV> | undefined;

/** A refusal, such as that of a locked key store, isn't remembered: the next operation asks again. */
function opened(): Promise<MMKV> {
  opening ??= getItemAsync(keyName)
    .then((key) => (key ? open(key) : create()))
    .catch((error) => {
      opening = undefined;
      throw error;
    });
  return opening;
}

export const documentStore: DocumentStore = {
  getItem: async (name) => (await opened()).getString(name) || null,
  setItem: async (name, text) => (await opened()).set(name, text),
  removeItem: async (name) => void (await opened()).remove(name),
};
