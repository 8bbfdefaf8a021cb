/*
 * Plays the position service from the state in `geolocationFake`. A request for permission writes
 * the user's answer into the field that `permission` reads. Readings look only at `failure` and
 * `position`, so they succeed even while the permission is 'denied'.
 */
import { type Fake, operation, settable } from '../../testing/fakes';
import type { PermissionStatus } from '../permissions/types';
import type { Geolocation, GeolocationFailure, Position, PositionOptions } from './types';

/** `answer` is what the user says when asked; `failure` makes the next readings fail with its code. */
export const geolocationFake = settable(() => ({
  permission: 'denied' as PermissionStatus,
  answer: 'granted' as PermissionStatus,
  position: { latitude: 45.4642, longitude: 9.19 } as Position,
  failure: null as GeolocationFailure | null,
}));

export const geolocation: Fake<Geolocation> = {
  configure: operation((_options: Parameters<Geolocation['configure']>[0]) => undefined),
  permission: operation(async () => geolocationFake.permission),
  requestPermission: operation(async () => {
    // Only 'denied' can still change by asking: 'blocked' stays as it is, whatever `answer` says.
    if (geolocationFake.permission === 'denied') geolocationFake.permission = geolocationFake.answer;
    return geolocationFake.permission;
  }),
  current: operation(async (_options: PositionOptions) => {
    const { failure, position } = geolocationFake;
    // The failure isn't used up: readings go on failing until a test sets it back to null.
    if (failure) throw Object.assign(new Error(failure), { code: failure });
    return position;
  }),
};
