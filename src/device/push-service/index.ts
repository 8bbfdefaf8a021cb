/*
 * Connects the app to OneSignal. `start` must run first, with an id: until then the e-mail calls
 * do nothing, `device` gives null and the permission is "unavailable". A tap on a message reaches
 * the app as the link in its additional data, or as null.
 */
import { LogLevel, type NotificationClickEvent, OneSignal } from 'react-native-onesignal';
import type { PushService } from './types';

const { Notifications, User } = OneSignal;

/** Before its start the native side throws at every question. A build without an id never starts it. */
let isStarted = false;

const permission: PushService['permission'] = async () => {
  if (!isStarted) return 'unavailable';
  if (await Notifications.getPermissionAsync()) return 'granted';
  // "blocked" means that the system would no longer show its question.
  return (await Notifications.canRequestPermission()) ? 'denied' : 'blocked';
};

/**
 * The sender decides what the data holds, so the type is checked: `{ link: 5 }` gives null, as
 * does a message without data.
 */
const readLink = (data: object | undefined): string | null => {
  const { link } = (data ?? {}) as { link?: unknown };
  return typeof link === 'string' ? link : null;
};

export const pushService: PushService = {
  start: ({ appId, onOpen, verbose }) => {
    if (!appId) return;
    OneSignal.Debug.setLogLevel(verbose ? LogLevel.Fatal : LogLevel.None);
    OneSignal.initialize(appId);
    // Set after `initialize`, so that it stays false if that throws.
    isStarted = true;
    Notifications.addEventListener('click', ({ notification }: NotificationClickEvent) =>
      onOpen(readLink(notification.additionalData)),
    );
  },
  device: async () => {
    if (!isStarted) return null;
    return {
      permitted: await Notifications.getPermissionAsync(),
      subscribed: await User.pushSubscription.getOptedInAsync(),
      userId: await User.pushSubscription.getIdAsync(),
    };
  },
  setEmail: async (email) => {
    if (isStarted) User.addEmail(email);
  },
  forgetEmail: async (email) => {
    if (isStarted) User.removeEmail(email);
  },
  permission,
  requestPermission: async () => {
    // `false` means that no way to the settings is offered after an earlier refusal. The status is
    // then read afresh, which tells "denied" from "blocked".
    if (isStarted) await Notifications.requestPermission(false);
    return permission();
  },
};
