/*
 * Plays the push service in tests. `start` stores the app's `onOpen` as `pushServiceFake.open`, so
 * that a test can call it, and a request for permission applies the prepared `answer`, which later
 * questions then see.
 */
import { type Fake, operation, settable } from '../../testing/fakes';
import type { PushDevice, PushService } from './types';

type Permission = 'granted' | 'denied' | 'blocked' | 'unavailable';

type StartOptions = Parameters<PushService['start']>[0];

/** `answer` is what the user says when asked; `open` plays a tap on a message. */
export const pushServiceFake = settable(() => ({
  device: null as PushDevice | null,
  permission: 'denied' as Permission,
  answer: 'granted' as Permission,
  // Does nothing until `start` has replaced it.
  open: (_link: string | null): void => undefined,
}));

export const pushService: Fake<PushService> = {
  start: operation(({ onOpen }: StartOptions) => {
    pushServiceFake.open = onOpen;
  }),
  device: operation(async () => pushServiceFake.device),
  setEmail: operation(async (_email: string) => undefined),
  forgetEmail: operation(async (_email: string) => undefined),
  permission: operation(async () => pushServiceFake.permission),
  requestPermission: operation(async () => {
    // Asking changes only "denied"; a granted, blocked or unavailable permission stays. By default
    // the first request grants it.
    if (pushServiceFake.permission === 'denied') pushServiceFake.permission = pushServiceFake.answer;
    return pushServiceFake.permission;
  }),
};
