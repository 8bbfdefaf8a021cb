import { moment } from '../utils/date';

type Options = {
  /** How many results are kept; all without it. The oldest goes first. */
  cacheSize?: number;
  expiresInMilliseconds?: number;
};

/** Remembers results by their arguments, compared as JSON. What raises isn't remembered; a promise is, however it ends. */
export const memoize =
  ({ cacheSize, expiresInMilliseconds = Number.POSITIVE_INFINITY }: Options) =>
  <Params extends unknown[], Result>(operation: (...params: Params) => Result) => {
    const results = new Map<string, { expiresAt: number; result: Result }>();

    return (...params: Params): Result => {
      const key = JSON.stringify(params);
      const known = results.get(key);
      if (known && moment() < known.expiresAt) return known.result;

      results.delete(key);
      const [oldest] = results.keys();
      if (oldest !== undefined && results.size === cacheSize) results.delete(oldest);
      const result = operation(...params);
      results.set(key, { expiresAt: moment() + expiresInMilliseconds, result });
      return result;
    };
  };
