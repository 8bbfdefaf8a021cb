/*
 * Names the PayPal endpoints; reading, linking and unlinking share one path and differ by method.
 */
import { defineRoute } from '../defineRoute';

export const paypal = {
  GET: defineRoute('GET', 'users/self/paypal'),
  GET_CLIENT: defineRoute('GET', 'paypal/client-token'),
  LINK: defineRoute('POST', 'users/self/paypal'),
  UNLINK: defineRoute('DELETE', 'users/self/paypal'),
};
