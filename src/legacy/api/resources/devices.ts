/*
 * Declares the routes that list, add and remove the logged-in user's devices.
 */
import { defineRoute } from '../defineRoute';

export const devices = {
  CREATE: defineRoute('POST', 'users/self/devices'),
  DELETE: defineRoute('DELETE', 'users/self/devices/:deviceId'),
  GET: defineRoute('GET', 'users/self/devices'),
};
