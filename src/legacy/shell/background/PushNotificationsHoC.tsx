import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { pushService } from '@/device/push-service';
import { noop } from '@/services/primitives/noop';
import { keys } from '@/services/storage/keys';
import { meSelector } from '../../model/meSelector';
import { getStorage } from '../../model/storage/getStorage';
import { useDispatch, useSelector } from '../../model/storeBindings';
import type { Without } from '../../ui/Without';
import {
  checkNotificationPermissions,
  type NotificationPermission,
  requestNotificationPermissions,
} from './notificationPermissions';
import { registerCurrentDevice } from './pushDevices';

export type PushNotificationsProps = {
  /** The system has asked the user, or can't ask. */
  hasPrompted: boolean;
  /** The device is being registered. */
  loading: boolean;
  notificationsDisabled: boolean;
  /** This user has answered the app's own question before, whatever the answer. */
  userHasChosenPushNotifications: boolean;
  onAllowPushNotifications: () => Promise<void>;
  onNotAllowPushNotifications: () => Promise<void>;
  /** Looks again at what the system allows. */
  onPermissionSubscriptionState: () => Promise<void>;
  onRegisterDevice: () => Promise<void>;
};

type Choice = 'ALLOWED' | 'NOT_ALLOWED';

/** Kept for each user of the device. A store that fails counts as empty: the worst is a question asked twice. */
const readChoice = async (userId: string): Promise<unknown> => {
  const storage = await getStorage();
  return storage.getItem(keys.USER_PUSH_NOTIFICATIONS_CHOICE, { context: userId }).catch(noop);
};

const writeChoice = async (userId: string, choice: Choice): Promise<void> => {
  const storage = await getStorage();
  await storage.setItem(keys.USER_PUSH_NOTIFICATIONS_CHOICE, choice, { context: userId }).catch(noop);
};

const selectMe = meSelector();

/** Undefined until the first look at the system's permission is done. */
const usePushNotifications = (): PushNotificationsProps | undefined => {
  const dispatch = useDispatch();
  const me = useSelector(selectMe);
  const userId = me?.get('id') ?? '';
  const [loading, setLoading] = useState(false);
  const [checked, setChecked] = useState<{ choice: unknown; permission: NotificationPermission }>();

  const check = async () => {
    const permission = await checkNotificationPermissions();
    setChecked({ choice: await readChoice(userId), permission });
  };
  const checkFirst = useEffectEvent(check);
  useEffect(() => {
    if (userId) checkFirst();
  }, [userId]);

  const choose = async (choice: Choice) => {
    await writeChoice(userId, choice);
    await check();
  };
  const register = async () => {
    const device = await pushService.device();
    if (!me || !device?.permitted || !device.subscribed || !device.userId) return;
    setLoading(true);
    await dispatch(registerCurrentDevice({ me, vendorId: device.userId }));
    setLoading(false);
  };

  if (!checked) return undefined;
  return {
    hasPrompted: checked.permission !== 'denied',
    loading,
    notificationsDisabled: checked.permission !== 'granted',
    userHasChosenPushNotifications: Boolean(checked.choice),
    onAllowPushNotifications: async () => {
      const permission = await requestNotificationPermissions();
      await choose('ALLOWED');
      if (permission === 'granted') await register();
    },
    onNotAllowPushNotifications: () => choose('NOT_ALLOWED'),
    onPermissionSubscriptionState: check,
    onRegisterDevice: register,
  };
};

/** Tells a component about the user's push messages and lets it ask for them. Draws it when all of it is known. */
export const PushNotificationsHoC = <Props extends object>(
  Component: ComponentType<Props & PushNotificationsProps>,
) => {
  const WithPushNotifications = (props: Without<Props, keyof PushNotificationsProps>) => {
    const pushNotifications = usePushNotifications();
    return pushNotifications && <Component {...(props as unknown as Props)} {...pushNotifications} />;
  };
  WithPushNotifications.displayName = `PushNotificationsHoC(${Component.displayName || Component.name || 'Unknown'})`;
  return WithPushNotifications;
};
