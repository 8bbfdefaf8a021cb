import { useMemo } from 'react';
import { isRight } from '../codecs/either';
import { pathReporter } from '../codecs/reporter';
import type { t } from '../codecs/t';
import { environment } from '../configuration/configuration';
import { useLocation } from './router';
import { getQueryParams, type QueryRecord } from './urls';

/** The query of the current location; the same record until the query changes. */
export const useQueryParams = (): QueryRecord => {
  const { search } = useLocation();
  return useMemo(() => getQueryParams(search, { objectParams: true }), [search]);
};

/** A parameter that may be missing; one that the codec refuses counts as missing. */
export const useOptionalQueryParam = <Value>(name: string, codec: t.Type<Value, unknown>): Value | undefined => {
  const raw = useQueryParams()[name];
  return useMemo(() => {
    if (raw === undefined) return undefined;
    const result = codec.decode(raw);
    if (isRight(result)) return result.right;
    if (environment.development) console.error(pathReporter(result.left));
    return undefined;
  }, [codec, raw]);
};

/** A parameter that the screen can't do without: a missing one is a fault of whoever led here. */
export const useQueryParam = <Value>(name: string, codec: t.Type<Value, unknown>): NonNullable<Value> => {
  const value = useOptionalQueryParam(name, codec);
  if (!value) {
    throw new Error(
      `The query param "${name}" is missing or empty. useQueryParam should be used when you are sure that the query param is present and non-empty. If you're not sure, use useOptionalQueryParam instead.`,
    );
  }
  return value;
};
