/** The whole number that a text begins with, NaN without one; `fallback` for an absent value. */
export function toInt(value: string | number, radix?: number): number;
export function toInt<Fallback = undefined>(value: unknown, radix?: number, fallback?: Fallback): number | Fallback;
export function toInt(value: unknown, radix = 10, fallback?: unknown) {
  return value === undefined || value === null ? fallback : Number.parseInt(String(value), radix);
}

/** The decimal number that a text begins with, NaN without one; `fallback` for an absent value. */
export function toFloat(value: string | number): number;
export function toFloat<Fallback = undefined>(value: unknown, fallback?: Fallback): number | Fallback;
export function toFloat(value: unknown, fallback?: unknown) {
  return value === undefined || value === null ? fallback : Number.parseFloat(String(value));
}

/** Also for texts; an empty one counts as 0. */
export const isNumberInteger = (value: unknown): boolean =>
  (typeof value === 'number' || typeof value === 'string') && Math.floor(Number(value)) === Number(value);

/** The nearest multiple of `step`; halves go up. */
export const round = (value: number, step = 1): number => {
  if (step <= 0) {
    throw new Error('step must be greater than zero.');
  }
  return Math.round(value / step) * step;
};

export const MAX_SIZE = 99;

/** A counter that has room for two digits: 120 is "99+". */
export const limit = (count: string | number, maximum = MAX_SIZE): number | string => {
  const number = toInt(count);
  return number > maximum ? `${maximum}+` : number;
};

export const bytesToMB = (bytes: number): number => Math.round(bytes / 1048576);
