/*
 * Runs the registration thunks against the sandbox server with a fake push service. `logIn`
 * prepares the session and the device; its `user` is the server's own record, so the tests seed
 * and read `devices` there.
 */
import { build } from '@/device/build/fake';
import { pushService, pushServiceFake } from '@/device/push-service/fake';
import { logInToSandbox } from '@/testing/logInToSandbox';
import { createStore } from '../../model/createStore';
import { meSelector } from '../../model/meSelector';
import { getMe } from '../../model/thunks/me';
import { registerCurrentDevice, unregisterCurrentDevice } from './pushDevices';

const logIn = async () => {
  const { user } = await logInToSandbox('carla@demo.example');
  const { dispatch, getState } = createStore({
    appName: 'Test',
    initialState: { config: { i18n: { country: 'IT' } } },
  });
  await dispatch(getMe());
  const me = meSelector()(getState());
  if (!me) throw new Error('The server did not name the user.');
  // `findDevice` compares this with `applicationId`, so an entry for another application doesn't
  // count, even with the same `vendorId`.
  build.settings.PUSH_APP_ID = 'app-1';
  pushServiceFake.device = { permitted: true, subscribed: true, userId: 'phone-1' };
  return { dispatch, register: () => dispatch(registerCurrentDevice({ me, vendorId: 'phone-1' })), user };
};

it('registers the device once, however often it is asked', async () => {
  const { register, user } = await logIn();
  user.devices = [{ id: 1, applicationId: 'app-of-other-servers', vendorId: 'phone-1' }];
  // The second call queues behind the first and finds its entry. A single `setEmail` call shows
  // that only one of the three created anything.
  await Promise.all([register(), register()]);
  await register();
  expect(user.devices).toMatchObject([{ id: 1 }, { applicationId: 'app-1', vendorId: 'phone-1' }]);
  expect(pushService.setEmail.mock.calls).toEqual([['carla@demo.example']]);
});

it('takes this device back alone, even while it is still being registered', async () => {
  const { dispatch, register, user } = await logIn();
  user.devices = [{ id: 1, applicationId: 'app-1', vendorId: 'tablet' }];
  // Not awaited, so that unregistering has to wait for `lastRegistration` before it looks for the
  // entry to delete.
  register();
  await dispatch(unregisterCurrentDevice());
  expect(user.devices).toEqual([{ id: 1, applicationId: 'app-1', vendorId: 'tablet' }]);
  expect(pushService.forgetEmail).toHaveBeenCalledWith('carla@demo.example');
});
