/*
 * Defines the session and password calls, all POSTs without codecs, whose answers are therefore
 * not decoded.
 */
import { defineRoute } from '../defineRoute';

export const auth = {
  CREATE_SESSION: defineRoute('POST', 'users/self/sessions'),
  FORGOT_PASSWORD: defineRoute('POST', 'users/forgot-password'),
  MAGIC_LINK: defineRoute('POST', 'users/magic-link'),
  RESET_PASSWORD: defineRoute('POST', 'users/reset-password'),
};
