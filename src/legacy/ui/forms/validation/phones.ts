import { PHONES_PREFIXES } from '../../../constants/countries';
import type { FieldValidationError } from '../../../constants/fieldErrors';
import { sanitize } from '../../../utils/text';

/** What a number is, as the validation service tells it. */
export const phoneTypes = { FIXED_LINE: 'FIXED_LINE', MOBILE: 'MOBILE', UNKNOWN: 'UNKNOWN' } as const;

export type PhoneType = keyof typeof phoneTypes;

/** Digits of the code that a text message brings. */
export const verificationOTPLength = 4;

const prefixes = Object.values(PHONES_PREFIXES).map(sanitize).join('|');

/** The groups that a number is written in: prefix, three digits, three digits, the rest. */
export const FORMAT_PHONE_PATTERN = new RegExp(`(${prefixes})?(\\d{3})(\\d{3})(\\d+)`);

/** An Italian mobile number, anywhere in a text. */
export const LOOSE_PHONE_NUMBER_PATTERN = /(\+\d{2})?3(\d){8,10}/;

export const PHONE_INVALID_ERROR: FieldValidationError = { id: 'global.forms.errors.invalidPhone' };
export const PHONE_TYPE_INVALID_ERROR: FieldValidationError = { id: 'global.forms.errors.invalidPhoneType' };
