/*
 * Runs the role thunks against a store built for each test and reads back the state, the storage
 * and the crash-report tag.
 */
import { crashService } from '@/device/crash-service';
import { documentStore } from '@/device/document-store/fake';
import { createStore } from './createStore';
import { setRole, switchRole } from './setRole';
import { getStorage } from './storage/getStorage';

const create = (me: object | null = null) => createStore({ appName: 'Test', initialState: { entities: { me } } });

it('keeps the role for the next start and tells the crash reports', async () => {
  const store = create({ impersonated: true });
  await store.dispatch(setRole('MERCHANT'));
  expect(store.getState().get('role')).toBe('MERCHANT');
  expect(await (await getStorage()).getItem('role')).toBe('MERCHANT');
  // The tag follows the impersonation and not the chosen role: the same call leaves MERCHANT in
  // state and storage.
  expect(crashService.setTag).toHaveBeenLastCalledWith('role', 'BACKOFFICE_OPERATOR');
});

it('lets the user act in the role on a device that stores nothing', async () => {
  // The failed write is swallowed inside the thunk, so the dispatch still resolves and the role
  // reaches the state.
  documentStore.setItem.mockRejectedValue(new Error('full'));
  const store = create();
  await store.dispatch(setRole('MERCHANT'));
  expect(store.getState().get('role')).toBe('MERCHANT');
});

// A fresh store's role isn't MERCHANT, so the first switch goes there and the second goes back.
it('switches between the two sides, first to the merchant', async () => {
  const store = create();
  await store.dispatch(switchRole());
  expect(store.getState().get('role')).toBe('MERCHANT');
  await store.dispatch(switchRole());
  expect(store.getState().get('role')).toBe('CUSTOMER');
});
