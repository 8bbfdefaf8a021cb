/*
 * Checks the stored document, its fallback to memory, the session's values and the fingerprint
 * against a fake device store. The tests plant raw texts in the fake or make its calls fail, then
 * look at what the accessors give and what remains stored. The fingerprint is kept in its module
 * for a whole run, so its tests load the modules afresh to act out another start of the app.
 */
import { documentStore, documentStoreFake } from '@/device/document-store/fake';
import { createStorageGetter } from './createStorageGetter';
import { getSessionStorage } from './getSessionStorage';

const readDocument = () => JSON.parse(documentStoreFake.items['local-storage-db'] ?? 'null');

describe('the stored document', () => {
  it('replaces a text that is no document, but never one that it could not read', async () => {
    const storage = await createStorageGetter()();
    // Planted after the store was opened. The broken text reads as an empty document, so the next
    // write replaces it with one that holds only the role.
    documentStoreFake.items['local-storage-db'] = '{"generic":';
    expect(await storage.getItem('role')).toBeUndefined();
    await storage.setItem('role', 'CUSTOMER');

    // The read inside `setItem` fails, so its write is never reached: the role survives and the
    // country is missing below. The next operation still gets its turn.
    documentStore.getItem.mockRejectedValueOnce(new Error('locked'));
    await expect(storage.setItem('country', 'IT')).rejects.toThrow('locked');
    await storage.setItem('userId', 3);
    expect(readDocument()).toEqual({ generic: { role: 'CUSTOMER', userId: 3 } });
  });

  it('falls back to a memory of its own when the device refuses the first write', async () => {
    // A bare string rather than an error, so `onError` must receive it wrapped as `new
    // Error('full')`.
    documentStore.setItem.mockRejectedValue('full');
    const onError = jest.fn();
    // Each getter opens a store of its own, so what the first one writes in memory is unknown to
    // the second.
    const [first, second] = await Promise.all([createStorageGetter({ onError })(), createStorageGetter()()]);
    await first.setItem('role', 'CUSTOMER');
    expect(await first.getItem('role')).toBe('CUSTOMER');
    expect(await second.getItem('role')).toBeUndefined();
    expect(onError.mock.calls).toEqual([[new Error('full')]]);
  });
});

it('keeps JSON values for the session', () => {
  const storage = getSessionStorage();
  storage.set('tarvelino-auth', { nonce: 'n' });
  expect(storage.get('tarvelino-auth')).toEqual({ nonce: 'n' });
  storage.remove('tarvelino-auth');
  expect(storage.get('tarvelino-auth')).toBeNull();
});

describe('the fingerprint', () => {
  /** The app as it starts with these stored texts. */
  const start = (items: Record<string, string>) => {
    let started!: { getFingerprint: () => Promise<string>; device: typeof import('@/device/document-store/fake') };
    // Both modules are required in one isolated registry, so the fingerprint uses the very device
    // that is returned. Mocks set on the fake imported at the top wouldn't reach it.
    jest.isolateModules(() => {
      const device = require('@/device/document-store/fake');
      device.documentStoreFake.items = items;
      started = { device, getFingerprint: require('./getFingerprint').getFingerprint };
    });
    return started;
  };

  it('is made once and found again at the next start', async () => {
    // One object serves both starts and so takes the place of the device's disk.
    const items = {};
    const { getFingerprint } = start(items);
    const [first, second] = await Promise.all([getFingerprint(), getFingerprint()]);
    expect(first).toBe(second);
    expect(await start(items).getFingerprint()).toBe(first);
  });

  it('is never replaced after a failed read, and a failed write costs nobody their call', async () => {
    const items = { 'local-storage-db': '{"generic":{"fingerprint":"stored"}}' };
    const reading = start(items);
    reading.device.documentStore.getItem.mockRejectedValue(new Error('locked'));
    const made = await reading.getFingerprint();
    expect(made).not.toBe('stored');
    expect(await reading.getFingerprint()).toBe(made);
    expect(await start(items).getFingerprint()).toBe('stored');

    const writing = start({});
    // The first write is the trial made when the store is opened. It has to succeed, or memory
    // would take over and the fingerprint's own write wouldn't fail.
    writing.device.documentStore.setItem.mockResolvedValueOnce(undefined).mockRejectedValue(new Error('full'));
    expect(await writing.getFingerprint()).toMatch(/^[\da-f-]{36}$/);
  });
});
