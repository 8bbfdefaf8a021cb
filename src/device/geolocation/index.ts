/*
 * Reads the phone's position through Expo. `current` checks the permission, then the location
 * services, then a recent known position, and starts a new reading only when that gives nothing.
 * Failures made by `failure` carry their reason in `code`, which callers can tell apart.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  getLastKnownPositionAsync,
  hasServicesEnabledAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type { PermissionStatus } from '../permissions/types';
import type { Geolocation, GeolocationFailure } from './types';

/**
 * 'denied' means that the system would still show its question, 'blocked' that asking again shows
 * none.
 */
const statusOf = ({ canAskAgain, granted }: LocationPermissionResponse): PermissionStatus => {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

const failure = (code: GeolocationFailure) => Object.assign(new Error(`The position can't be read: ${code}`), { code });

/**
 * Settles with whichever comes first. The race doesn't stop a slow reading, it only ignores its
 * outcome; the timer is cleared so that it doesn't run on after an early answer.
 */
const within = <Value>(milliseconds: number, value: Promise<Value>): Promise<Value> => {
  let timer: ReturnType<typeof setTimeout>;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(failure('timeout')), milliseconds);
  });
  return Promise.race([value, timeout]).finally(() => clearTimeout(timer));
};

const read = async (highAccuracy: boolean) => {
  try {
    return await getCurrentPositionAsync({ accuracy: highAccuracy ? Accuracy.High : Accuracy.Balanced });
  } catch {
    // Expo's own error has none of the codes that callers expect, so it is replaced.
    throw failure('unavailable');
  }
};

export const geolocation: Geolocation = {
  // The module asks for no more than the position while the app is used, and only when it is told to.
  configure: () => undefined,
  permission: async () => statusOf(await getForegroundPermissionsAsync()),
  requestPermission: async () => statusOf(await requestForegroundPermissionsAsync()),
  current: async ({ highAccuracy = true, maximumAgeMs = 0, timeoutMs }) => {
    const { granted } = await getForegroundPermissionsAsync();
    if (!granted) throw failure('denied');
    if (!(await hasServicesEnabledAsync())) throw failure('unavailable');
    // With the default of 0 a new reading is made. With 60000, a position up to a minute old is
    // given at once, and null, when there is none, leads on to the reading.
    const known = maximumAgeMs > 0 ? await getLastKnownPositionAsync({ maxAge: maximumAgeMs }) : null;
    // The time limit covers the new reading alone, not the checks before it.
    const { coords } = known ?? (await within(timeoutMs, read(highAccuracy)));
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
};
