/*
 * Keeps the routes in one place, so that pages, redirects and links agree on them.
 */
import { app } from '@/services/configuration/configuration';

/** Below it lie all pages of the package. */
export const baseUrl = '/authentication';

/**
 * `:autologinToken` is a pattern for the router, read by `useAutologinRedirect`; to open that
 * page, a real token has to take its place.
 */
export const paths = {
  authorization: `${baseUrl}/authorization`,
  autologin: `${baseUrl}/autologin/:autologinToken`,
  forgotPassword: `${baseUrl}/forgot-password`,
  forgotPasswordRequested: `${baseUrl}/forgot-password/requested`,
  login: `${baseUrl}/login`,
  logout: `${baseUrl}/logout`,
  magicLink: `${baseUrl}/magic-link`,
  magicLinkRequested: `${baseUrl}/magic-link/requested`,
  resetPassword: `${baseUrl}/reset-password`,
} as const;

/** Pages of the host. */
export const dashboardPath = '/dashboard';
export const crossroadPath = app.web ? '/' : '/onboarding/crossroad';
