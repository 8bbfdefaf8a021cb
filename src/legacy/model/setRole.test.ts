import { crashService } from '@/device/crash-service';
import { createStore } from './createStore';
import { setRole, switchRole } from './setRole';
import { getStorage } from './storage/getStorage';

const create = (me: object | null = null) => createStore({ appName: 'Test', initialState: { entities: { me } } });

it('keeps the role for the next start and tells the crash reports', async () => {
  const store = create({ impersonated: true });
  await store.dispatch(setRole('MERCHANT'));
  expect(store.getState().get('role')).toBe('MERCHANT');
  expect(await (await getStorage()).getItem('role')).toBe('MERCHANT');
  expect(crashService.setTag).toHaveBeenLastCalledWith('role', 'BACKOFFICE_OPERATOR');
});

it('switches between the two sides, first to the merchant', async () => {
  const store = create();
  await store.dispatch(switchRole());
  expect(store.getState().get('role')).toBe('MERCHANT');
  await store.dispatch(switchRole());
  expect(store.getState().get('role')).toBe('CUSTOMER');
});
