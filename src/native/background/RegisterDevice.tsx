/*
 * Compares the system's permission with the registration each time the app becomes active, on
 * mount or from the background. It draws nothing of its own and leaves the timing to
 * AppStateListener.
 */
import { useDispatch } from '@/legacy/model/storeBindings';
import { AppStateListener } from '@/legacy/shell/background/AppStateListener';
import { checkNotificationPermissions } from '@/legacy/shell/background/notificationPermissions';
import { PushNotificationsHoC, type PushNotificationsProps } from '@/legacy/shell/background/PushNotificationsHoC';
import { unregisterCurrentDevice } from '@/legacy/shell/background/pushDevices';
import { noop } from '@/services/primitives/noop';

/** Keeps the user's push messages in step with what the device's settings allow. */
export const RegisterDevice = PushNotificationsHoC(({ onRegisterDevice }: PushNotificationsProps) => {
  const dispatch = useDispatch();
  const updateNotificationsSubscription = async () => {
    // Blocked removes the device and granted registers it; with any other result the registration
    // stays as it is.
    const permission = await checkNotificationPermissions();
    if (permission === 'blocked') await dispatch(unregisterCurrentDevice());
    if (permission === 'granted') await onRegisterDevice();
  };
  const update = () => {
    // Failures are dropped here, and the next activation tries again.
    updateNotificationsSubscription().catch(noop);
  };
  return <AppStateListener onActiveFromBackground={update} onActiveFromMount={update} />;
});
RegisterDevice.displayName = 'Components.RegisterDevice';
