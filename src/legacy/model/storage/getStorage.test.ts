/*
 * Checks that the older accessor and the newer one work on one stored document, which the tests
 * also read straight from the fake device store. They cover changes that start together, the form
 * in which each side gets its values, and a device that fails to store. Storage is opened anew in
 * each test, not taken from the shared `getStorage`.
 */
import { fromJS, Map } from 'immutable';
import { documentStore, documentStoreFake } from '@/device/document-store/fake';
import { createStorageGetter } from '@/services/storage/createStorageGetter';
import { getStoragePromise } from './getStorage';

/**
 * Gives null when the device holds no document.
 */
const readDocument = () => JSON.parse(documentStoreFake.items['local-storage-db'] ?? 'null');

describe('the stored document', () => {
  it('keeps changes that start together through different accessors', async () => {
    const [older, newer, other] = await Promise.all([
      getStoragePromise(),
      createStorageGetter()(),
      createStorageGetter()(),
    ]);
    // None of these changes waits for another, so overlapping reads and writes of the whole
    // document would lose entries. `role` is set first and removed later, so it must be gone at
    // the end.
    await Promise.all([
      older.setItem('role', 'MERCHANT'),
      newer.setItem('country', 'IT'),
      other.setItem('choice', 1, { context: 7 }),
      newer.removeItem('role'),
      older.setItem('constructor', true),
    ]);
    // Entries without a context lie under `generic`. The context 7 becomes a string key in JSON,
    // which is why `'7'` finds the entry below. `constructor` and `toString` are names that plain
    // objects inherit, so they show that just stored entries count.
    expect(readDocument()).toEqual({ generic: { country: 'IT', constructor: true }, 7: { choice: 1 } });
    expect(await other.getItem('choice')).toBeUndefined();
    expect(await older.getItem('choice', { context: '7' })).toBe(1);
    expect(await older.getItem('toString')).toBeUndefined();
  });

  it('gives immutable values to older code and plain ones to newer code', async () => {
    const [older, newer] = await Promise.all([getStoragePromise(), createStorageGetter()()]);
    const claims = { user: { roles: ['CUSTOMER'] } };
    await newer.setItem('claims', claims);
    expect(await older.getItem('claims')).toEqual(fromJS(claims));
    await older.setItem('auth', Map({ token: Map({ scope: 'openid' }) }));
    expect(await newer.getItem('auth')).toEqual({ token: { scope: 'openid' } });
  });

  it('lasts as long as the app where the device keeps nothing', async () => {
    // This one failure makes the storage open as not persisted; the value can still be read back,
    // but the device gets no document.
    documentStore.removeItem.mockRejectedValueOnce(new Error('full'));
    const storage = await getStoragePromise();
    await storage.setItem('role', 'CUSTOMER');
    expect(storage.persisted).toBe(false);
    expect(await storage.getItem('role')).toBe('CUSTOMER');
    expect(documentStoreFake.items).not.toHaveProperty('local-storage-db');
  });
});
