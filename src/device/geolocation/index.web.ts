/*
 * Reads the position through the browser's geolocation API and puts its permission states and
 * error numbers into the app's terms. `requestPermission` and `current` both go through `read`,
 * since a page raises the browser's question by reading.
 */
import type { PermissionStatus } from '../permissions/types';
import type { Geolocation, GeolocationFailure, PositionOptions } from './types';

/** By the browser's own numbers, which begin at 1. */
const failures: readonly GeolocationFailure[] = ['denied', 'unavailable', 'timeout'];

/**
 * The browser's `prompt` means it can still ask, which the app calls 'denied'; its `denied` is
 * final for the page, hence 'blocked'.
 */
const statuses: Record<PermissionState, PermissionStatus> = { granted: 'granted', prompt: 'denied', denied: 'blocked' };

/**
 * Error number 3 picks `failures[2]`, 'timeout'; a number outside the list becomes 'unavailable'.
 */
const read = ({ timeoutMs, maximumAgeMs = 0, highAccuracy = true }: PositionOptions) =>
  new Promise<GeolocationCoordinates>((resolve, reject) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve(coords),
      ({ code, message }) => reject(Object.assign(new Error(message), { code: failures[code - 1] ?? 'unavailable' })),
      { timeout: timeoutMs, maximumAge: maximumAgeMs, enableHighAccuracy: highAccuracy },
    );
  });

const permission = async () => statuses[(await navigator.permissions.query({ name: 'geolocation' })).state];

export const geolocation: Geolocation = {
  configure: () => undefined,
  permission,
  /** A browser asks when it is to read. */
  requestPermission: async () => {
    // A cached position of any age will do here. The outcome is dropped, because only the
    // permission's state afterwards is the answer.
    await read({ timeoutMs: 30_000, maximumAgeMs: Number.POSITIVE_INFINITY, highAccuracy: false }).catch(
      () => undefined,
    );
    return permission();
  },
  current: async (options) => {
    const { latitude, longitude } = await read(options);
    return { latitude, longitude };
  },
};
