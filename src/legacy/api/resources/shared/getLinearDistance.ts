/** The next multiple of `step`; the number itself when there is no step. */
export const ceil = (value: number, step = 1): number => (step > 0 ? Math.ceil(value / step) * step : value);

/** Kilometres as people speak of them: the further away, the rounder. */
export const getLinearDistance = (kilometres: number): number => {
  if (kilometres < 10) return ceil(kilometres);
  return ceil(kilometres, kilometres < 50 ? 5 : 10);
};
