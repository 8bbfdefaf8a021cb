/** The next multiple of `step`. */
export const ceil =
  (step: number) =>
  (value: number): number =>
    step > 0 ? Math.ceil(value / step) * step : value;

/** The nearest multiple of `step`. */
export const round = (step: number) => {
  if (step <= 0) throw new RangeError('step must be greater than zero.');
  return (value: number): number => Math.round(value / step) * step;
};

export const delimit =
  (minimum: number) =>
  (maximum: number) =>
  (value: number): number =>
    Math.max(minimum, Math.min(maximum, value));

export const fromCents =
  (decimals = 2) =>
  (value: number): number =>
    value / 10 ** decimals;

/** Takes whole amounts only: a fraction is dropped before multiplying. */
export const toCents =
  (decimals = 2) =>
  (value: number | string): number =>
    (Number.parseInt(String(value), 10) || 0) * 10 ** decimals;

export const toCurrency = (amountInCents: number): string => (amountInCents / 100).toFixed(2);

/** How far `value` has come on its way from `min` to `max`. */
export const getPercentage =
  ({ min = 0, max = 100 }: { min?: number; max?: number } = {}) =>
  (value: number): number => {
    if (value >= max || max < min) return 100;
    return value <= min ? 0 : (100 * (value - min)) / (max - min);
  };

export const isInteger = (value: number): boolean => Math.round(value) === value;

export const isNumber = (value: unknown): value is number => typeof value === 'number';

/** Keeps a counter short: 120 shows as "99+". */
export const limit =
  (maximum: number) =>
  (value: number): number | string =>
    value > maximum ? `${maximum}+` : value;
