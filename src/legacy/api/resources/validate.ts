/*
 * Four POST routes, one for each kind of value that the server is asked to check.
 */
import { defineRoute } from '../defineRoute';

export const validate = {
  EMAIL: defineRoute('POST', 'validate/email-address'),
  PHONE: defineRoute('POST', 'validate/phone-number'),
  TAX_CODE: defineRoute('POST', 'validate/tax-code'),
  VAT_CODE: defineRoute('POST', 'validate/vat-code'),
};
