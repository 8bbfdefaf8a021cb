/*
 * Small checks that combine into a check of a whole body: the simple ones judge a single value,
 * and the others wrap readers and extend the field's path on the way down. The first reader that
 * objects throws, so a refusal carries exactly one field. Values are checked but not converted.
 */
import { errorCodes, type FieldError, Refusal } from './Refusal.ts';

/** Checks one value of a body and gives it its type; `field` names it in the refusal. */
export type Reader<Value> = (value: unknown, field: string) => Value;

type Shape = Record<string, Reader<unknown>>;
type Read<Members extends Shape> = { [Name in keyof Members]: ReturnType<Members[Name]> };

/**
 * The answer's main code is the general one; the specific code stands beside the field in the
 * details.
 */
const refuse = (field: string, code: number): never => {
  throw new Refusal(400, `"${field}" is malformed`, errorCodes.invalidEntity, [{ field, code }] satisfies FieldError[]);
};

const required =
  <Value>(accepts: (value: unknown) => value is Value, code: number): Reader<Value> =>
  (value, field) => {
    // Only an absent value counts as missing. A null goes on to `accepts`, so `text` refuses it
    // with `mustBeString`.
    if (value === undefined) return refuse(field, errorCodes.missingParameter);
    return accepts(value) ? value : refuse(field, code);
  };

export const text = required((value) => typeof value === 'string', errorCodes.mustBeString);
export const number = required((value) => typeof value === 'number', errorCodes.mustBeFloat);
export const integer = required((value): value is number => Number.isInteger(value), errorCodes.mustBeInteger);
export const flag = required((value) => typeof value === 'boolean', errorCodes.mustBeBoolean);
/**
 * The text is returned as sent, not as a `Date`.
 */
export const instant = required(
  (value): value is string => typeof value === 'string' && !Number.isNaN(Date.parse(value)),
  errorCodes.invalidParameter,
);
export const anything: Reader<unknown> = (value) => value;

/** Blanks around it come from keyboards that complete words. */
export const isEmailAddress = (value: unknown): value is string =>
  typeof value === 'string' && /^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(value.trim());
export const emailAddress = required(isEmailAddress, errorCodes.invalidParameter);

/**
 * Compares without conversion: `oneOf(1, 2)` refuses "1".
 */
export const oneOf = <const Value extends string | number | boolean>(...values: readonly Value[]) =>
  required((value): value is Value => (values as readonly unknown[]).includes(value), errorCodes.invalidParameter);

export const listOf =
  <Value>(item: Reader<Value>): Reader<Value[]> =>
  (value, field) => {
    if (value === undefined) return refuse(field, errorCodes.missingParameter);
    if (!Array.isArray(value)) return refuse(field, errorCodes.mustBeArray);
    // The third entry of `tags` is named `tags.2` in a refusal.
    return value.map((entry, index) => item(entry, `${field}.${index}`));
  };

/** Reads the members named; others are let pass and dropped. */
export const record =
  <Members extends Shape>(members: Members): Reader<Read<Members>> =>
  (value, field) => {
    if (value === undefined) return refuse(field, errorCodes.missingParameter);
    if (typeof value !== 'object' || value === null || Array.isArray(value)) {
      return refuse(field, errorCodes.mustBeObject);
    }
    // The body itself has an empty name, so its members are called `email` and not `.email`;
    // deeper ones become `links.facebook`.
    const path = field === '' ? '' : `${field}.`;
    const given: Record<string, unknown> = { ...value };
    // Goes through the members in the order of the shape, not of the body, and this decides which
    // wrong one is reported.
    return Object.fromEntries(
      Object.entries(members).map(([name, read]) => [name, read(given[name], `${path}${name}`)]),
    ) as Read<Members>;
  };

/** Reads what is to change: any of the members, but at least one. */
export const changes =
  <Members extends Shape>(members: Members): Reader<Read<Members>> =>
  (value, field) => {
    const given = record(members)(value, field);
    // Members need to be `optional` for some to be left out. A null counts as a change, whereas a
    // body with only unknown names is refused like an empty one.
    if (Object.values(given).every((member) => member === undefined)) refuse(field, errorCodes.missingParameter);
    return given;
  };

/** May be left out. */
export const optional =
  <Value>(read: Reader<Value>): Reader<Value | undefined> =>
  (value, field) =>
    value === undefined ? undefined : read(value, field);

/** Must be there, and may be null. */
export const nullable =
  <Value>(read: Reader<Value>): Reader<Value | null> =>
  (value, field) =>
    value === null ? null : read(value, field);
