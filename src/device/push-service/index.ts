import { LogLevel, type NotificationClickEvent, OneSignal } from 'react-native-onesignal';
import type { PushService } from './types';

const { Notifications, User } = OneSignal;

/** The service forgets an address only by name. */
let knownEmail: string | undefined;

const permission: PushService['permission'] = async () => {
  if (await Notifications.getPermissionAsync()) return 'granted';
  return (await Notifications.canRequestPermission()) ? 'denied' : 'blocked';
};

const readLink = (data: object | undefined): string | null => {
  const { link } = (data ?? {}) as { link?: unknown };
  return typeof link === 'string' ? link : null;
};

export const pushService: PushService = {
  start: ({ appId, onOpen, verbose }) => {
    // A build without an id gets no messages.
    if (!appId) return;
    OneSignal.Debug.setLogLevel(verbose ? LogLevel.Fatal : LogLevel.None);
    OneSignal.initialize(appId);
    Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
      onOpen(readLink(notification.additionalData)),
    );
  },
  device: async () => ({
    permitted: await Notifications.getPermissionAsync(),
    subscribed: await User.pushSubscription.getOptedInAsync(),
    userId: await User.pushSubscription.getIdAsync(),
  }),
  setEmail: async (email) => {
    knownEmail = email;
    User.addEmail(email);
  },
  forgetEmail: async () => {
    if (knownEmail) User.removeEmail(knownEmail);
    knownEmail = undefined;
  },
  permission,
  requestPermission: async () => {
    await Notifications.requestPermission(false);
    return permission();
  },
};
