/*
 * Declares the routes that list the user's phone numbers, request a verification code for one and
 * verify it.
 */
import { defineRoute } from '../defineRoute';

export const customerPhones = {
  CREATE_VERIFICATION_CODE: defineRoute('POST', 'users/self/phone-numbers/:phoneNumber/verification-codes'),
  GET_PHONES: defineRoute('GET', 'users/self/phone-numbers'),
  VERIFY_PHONE: defineRoute('PATCH', 'users/self/phone-numbers/:phoneNumber'),
};
