import { build } from '@/device/build';
import { pushService } from '@/device/push-service';
import { noop } from '@/services/primitives/noop';
import { createThunk } from '../../model/createThunk';
import { meSelector } from '../../model/meSelector';
import type { Me } from '../../model/slices/meRecord';

export const DEVICES_GOT = 'DEVICES_GOT';
export const DEVICE_REGISTERED = 'DEVICE_REGISTERED';
export const DEVICE_UNREGISTERED = 'DEVICE_UNREGISTERED';

/** A device that gets the user's push messages, as the server lists it. */
type RegisteredDevice = {
  id: number | string;
  applicationId: string;
  /** The push service's name for the device. */
  vendorId: string;
};

type Registration = { me: Me; vendorId: string };

const selectMe = meSelector();

/** This device among those of the user, if it is registered under the servers of this build. */
export const findDevice = ({ devices = [], userId }: { devices?: readonly RegisteredDevice[]; userId: string }) =>
  devices.find(({ applicationId, vendorId }) => vendorId === userId && applicationId === build.settings.PUSH_APP_ID);

export const getDevices = createThunk(() => async ({ dispatch }) => {
  const response = await dispatch<readonly RegisteredDevice[]>({ API: { route: { domain: 'devices', name: 'GET' } } });
  if (response.ok) await dispatch({ type: DEVICES_GOT, payload: response.payload });
  return response;
})();

export const registerDevice = createThunk(({ me, vendorId }: Registration) => async ({ dispatch }) => {
  const body = { applicationId: build.settings.PUSH_APP_ID, vendorId };
  const response = await dispatch({ API: { body, route: { domain: 'devices', name: 'CREATE' } } });
  if (!response.ok) return response;
  await dispatch({ type: DEVICE_REGISTERED });
  await pushService.setEmail(me.get('email'));
  return response;
})();

let lastRegistration = Promise.resolve();

/**
 * Registers this device unless it is registered already. One after the other: two at once would leave a second entry, of
 * which a logout finds only one. Never rejects; what failed is tried again when the user comes back to the app.
 */
export const registerCurrentDevice = createThunk((registration: Registration) => ({ dispatch }) => {
  const register = async () => {
    const { ok, payload: devices } = await dispatch(getDevices());
    if (!ok || findDevice({ devices, userId: registration.vendorId })) return;
    await dispatch(registerDevice(registration));
  };
  lastRegistration = lastRegistration.then(register).catch(noop);
  return lastRegistration;
})();

/** Sees to it that this device gets no more of the user's messages. */
export const unregisterCurrentDevice = createThunk(() => async ({ dispatch, getState }) => {
  await lastRegistration;
  const email = selectMe(getState())?.get('email');
  if (email) pushService.forgetEmail(email).catch(noop);
  const device = await pushService.device();
  const { ok, payload: devices } = await dispatch(getDevices());
  const current = ok && device?.userId && findDevice({ devices, userId: device.userId });
  if (!current) return;
  await dispatch({ API: { route: { domain: 'devices', name: 'DELETE', params: { deviceId: current.id } } } });
  await dispatch({ type: DEVICE_UNREGISTERED });
})();
