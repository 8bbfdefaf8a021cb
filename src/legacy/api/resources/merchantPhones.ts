/*
 * Declares the routes that read the merchant's phone number, request a verification code for a
 * number and verify it.
 */
import { defineRoute } from '../defineRoute';

export const merchantPhones = {
  CREATE_VERIFICATION_CODE: defineRoute('POST', 'merchants/self/phone-numbers/:phoneNumber/verification-codes'),
  GET_PHONE: defineRoute('GET', 'merchants/self/phone-number'),
  VERIFY_PHONE: defineRoute('PATCH', 'merchants/self/phone-numbers/:phoneNumber'),
};
