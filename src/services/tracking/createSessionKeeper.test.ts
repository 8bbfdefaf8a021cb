/*
 * Checks how long a session lives and how often it is saved, with the fake document store and a
 * faked clock. Advancing the clock drives both the expiry and the throttled save, and a restart is
 * played by a second keeper on the same store.
 */
import { documentStore, documentStoreFake } from '@/device/document-store/fake';
import { createStorageGetter } from '../storage/createStorageGetter';
import { createSessionKeeper } from './createSessionKeeper';

const MINUTE = 60 * 1000;

const startKeeper = () =>
  createSessionKeeper({ getStorage: createStorageGetter(), now: () => new Date().toISOString() });

const saves = () => documentStore.setItem.mock.calls.filter(([name]) => name === 'local-storage-db').length;

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-03-01T10:00:00.000Z') }));
afterEach(() => jest.useRealTimers());

it('ends half an hour after its last use', async () => {
  const { getSession } = startKeeper();
  // Both calls wait for the same load. The first then creates the record and the second finds it,
  // so they agree.
  const [{ uuid }, second] = await Promise.all([getSession(), getSession()]);
  expect(second.uuid).toBe(uuid);
  jest.advanceTimersByTime(20 * MINUTE);
  expect((await getSession()).uuid).toBe(uuid);
  // Each use renews the session: 50 minutes after its creation it is only 30 old, and exactly 30
  // still counts. One millisecond more ends it.
  jest.advanceTimersByTime(30 * MINUTE);
  expect((await getSession()).uuid).toBe(uuid);
  jest.advanceTimersByTime(30 * MINUTE + 1);
  expect((await getSession()).uuid).not.toBe(uuid);
});

it('goes on after a restart', async () => {
  const { uuid } = await startKeeper().getSession();
  // Lets the first keeper's save reach the store before the second one reads.
  await jest.advanceTimersByTimeAsync(0);
  expect((await startKeeper().getSession()).uuid).toBe(uuid);
});

it('is saved at once and then once a minute at most', async () => {
  const { getSession } = startKeeper();
  await getSession();
  await jest.advanceTimersByTimeAsync(10 * 1000);
  await getSession();
  const last = await getSession();
  expect(saves()).toBe(1);
  // With the 10 seconds above this makes the full minute, when the latest held-back record is
  // written.
  await jest.advanceTimersByTimeAsync(50 * 1000);
  expect(saves()).toBe(2);
  expect(JSON.parse(documentStoreFake.items['local-storage-db'] ?? '').generic.session).toEqual(last);
  await jest.advanceTimersByTimeAsync(5 * MINUTE);
  expect(saves()).toBe(2);
});

it('lasts for the run when it can be neither read nor written', async () => {
  const { getSession } = startKeeper();
  await jest.advanceTimersByTimeAsync(0);
  documentStore.getItem.mockRejectedValue(new Error('locked'));
  const { uuid } = await getSession();
  expect((await getSession()).uuid).toBe(uuid);
  // The save that was held back fails when nobody listens any more.
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect((await getSession()).uuid).toBe(uuid);
});
