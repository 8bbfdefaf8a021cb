/** Parts of the app that can fail as a whole. */
export const errorContexts = { APP: 'app', REQUEST_MAKER: 'requestMaker' } as const;

export const errorTypes = { FATAL: 'fatal', FORM_NOT_FOUND: 'formNotFound', NO_ERROR: 'noError' } as const;

export const errorLevels = { ERROR: 'error', INFO: 'info', WARNING: 'warning' } as const;

/** The `scope` tags of crash reports. */
export const errorScopes = {
  ACTIONS: 'actions',
  API: 'api',
  COMPONENTS: 'components',
  INIT: 'init',
  LOG: 'log',
  STORE: 'store',
  UTILS: 'utils',
} as const;

/** Codes with which the phone's pickers report a missing permission. */
export const errorNativeMissingPermissions = {
  CAMERA: 'E_PICKER_NO_CAMERA_PERMISSION',
  PHOTO_LIBRARY: 'E_PERMISSION_MISSING',
} as const;

export type ErrorContext = (typeof errorContexts)[keyof typeof errorContexts];
export type ErrorType = (typeof errorTypes)[keyof typeof errorTypes];
