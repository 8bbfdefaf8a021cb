import type { PermissionStatus } from '../permissions/types';

export type Position = { latitude: number; longitude: number };

export type GeolocationFailure = 'denied' | 'unavailable' | 'timeout';

export type PositionOptions = {
  timeoutMs: number;
  /** A reading of this age will do. */
  maximumAgeMs?: number;
  highAccuracy?: boolean;
};

export type Geolocation = {
  configure(options: { authorizationLevel: 'whenInUse'; skipPermissionRequests: boolean }): void;
  /** Whether the app may read the position while it is used. */
  permission(): Promise<PermissionStatus>;
  requestPermission(): Promise<PermissionStatus>;
  /** One reading. Rejects with a `GeolocationFailure` as `code`. */
  current(options: PositionOptions): Promise<Position>;
};
