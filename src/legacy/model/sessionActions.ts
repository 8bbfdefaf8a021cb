/** Actions that begin and end a session. Many slices answer them, so they live in a module without imports. */

export const AUTH_LOGIN = 'auth:LOGIN';
export const AUTH_LOGOUT = 'auth:LOGOUT';
export const AUTH_LOGGED_IN = 'AUTH_LOGGED_IN';
export const LEGACY_AUTH_LOGGED_IN = 'LEGACY_AUTH_LOGGED_IN';
export const GRANT_REVOKED = 'GRANT_REVOKED';
