import { pushService } from '@/device/push-service';
import { app } from '@/services/configuration/configuration';

/** "denied": the system has not asked yet. "blocked": it won't ask again, only the device's settings change it. */
export type NotificationPermission = Awaited<ReturnType<typeof pushService.permission>>;

export const checkNotificationPermissions = async (): Promise<NotificationPermission> =>
  app.android ? 'granted' : pushService.permission();

/** Lets the system ask the user, if it still can. */
export const requestNotificationPermissions = async (): Promise<NotificationPermission> => {
  const permission = await checkNotificationPermissions();
  return permission === 'denied' ? pushService.requestPermission() : permission;
};
