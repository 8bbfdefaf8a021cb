import { t } from '@/services/codecs/t';
import type { Map } from '@/services/collections/immutable';
import type { ApiResponse } from './ApiResponse';

/** What went wrong, as the `code` of an answer tells it. */
export const codes = {
  INVALID_JSON: 8000,
  INVALID_ENTITY: 9000,
  MISSING_PARAMETER: 9001,
  INTEGRITY_VIOLATION: 9002,
  CANT_BE_NULL: 9003,
  MUST_BE_STRING: 9004,
  MUST_BE_INTEGER: 9005,
  MUST_BE_BOOLEAN: 9006,
  MUST_BE_ARRAY: 9007,
  MUST_BE_OBJECT: 9008,
  MUST_BE_FLOAT: 9009,
  MUST_BE_DATETIME: 9010,
  INVALID_PARAMETER: 9021,
  LOGICAL_CONSTRAINT_VIOLATION: 9022,
  TOO_LONG: 9023,
  TOO_SHORT: 9024,
  OUT_OF_RANGE: 9025,
  ALREADY_EXISTS: 9035,
  OUT_OF_CREDITS: 9040,
  MERCHANT_MAXIMUM_NUMBER_OF_QUOTES: 9042,
  INSOLVENT_USER: 9043,
  AUTORECHARGE_FAILED: 9046,
  PAYMENT_FAILED: 9047,
  REQUEST_ALREADY_HIRED: 9050,
  REQUEST_ABORTED: 9051,
  REQUEST_EXPIRED: 9052,
  REQUEST_FULL: 9053,
  MERCHANT_REVIEW_FRAUD: 9060,
  MERCHANT_REVIEW_SELF: 9061,
  MERCHANT_IS_ALREADY_A_CUSTOMER: 9070,
  MERCHANT_CANNOT_CREATE_QUOTE: 9080,
  MERCHANT_CANNOT_DELETE_LAST_ASSOCIATED_TAG: 9081,
} as const;

/** The two results of a validation. */
export const OK_STATUS = 'ok';
export const INVALID_STATUS = 'invalid';

/** An answer may hold anything, also nothing or a text. */
const read = (payload: unknown, field: string): unknown => (t.UnknownRecord.is(payload) ? payload[field] : undefined);

export const findApiErrorByCode = ({ payload }: ApiResponse, code: number): boolean => {
  const given = read(payload, 'code');
  return Boolean(given) && Number(given) === code;
};

export const isValid = ({ payload }: ApiResponse): boolean => read(payload, 'status') === OK_STATUS;

export const isServerError = (status: number | undefined): boolean => status !== undefined && status >= 500;

type FieldError = { field?: unknown; code?: unknown };

/** What an error answer complains of in one field; an empty record if nothing. */
export const findFieldErrorByField = (payload: unknown, field: string): FieldError => {
  const details = read(payload, 'details');
  return (Array.isArray(details) && details.find((error) => read(error, 'field') === field)) || {};
};

/** A form's errors with new ones in place of the old. */
export const getMergedAsyncErrors = (
  current: Map<string, unknown> | undefined,
  errors: Readonly<Record<string, unknown>>,
): Record<string, unknown> => ({ ...current?.toObject(), ...errors });
