/*
 * Keeps texts in a plain record that tests can read and fill directly, while each store call goes
 * through `operation` and works on that same record.
 */
import { type Fake, operation, settable } from '../../testing/fakes';
import type { SessionStore } from './types';

export const sessionStoreFake = settable(() => ({ items: {} as Record<string, string> }));

export const sessionStore: Fake<SessionStore> = {
  get: operation((name: string) => sessionStoreFake.items[name] ?? null),
  set: operation((name: string, text: string) => {
    sessionStoreFake.items[name] = text;
  }),
  remove: operation((name: string) => {
    delete sessionStoreFake.items[name];
  }),
  clear: operation(() => {
    sessionStoreFake.items = {};
  }),
};
