import { useMemo } from 'react';
import { isRight } from '@/services/codecs/either';
import type { t } from '@/services/codecs/t';
import { optional } from '@/services/codecs/unions';
import { environment } from '@/services/configuration/configuration';
import { useLocation } from '@/services/router/router';
import { parseAnswer, parseQueryString } from './parseQueryString';

type Options = {
  /** Reads the anchor too. */
  parseFragment?: boolean;
};

/** A parameter of the present location; one that the codec refuses counts as absent. */
export const useAuthQueryParam = <Value>(
  name: string,
  codec: t.Type<Value, unknown>,
  { parseFragment = false }: Options = {},
): Value | undefined => {
  const { hash, search } = useLocation();
  const raw = (parseFragment ? parseAnswer(search + hash) : parseQueryString(search))[name];
  // The same value as long as its text is the same: effects depend on it.
  return useMemo(() => {
    const result = optional(codec).decode(raw);
    if (isRight(result)) return result.right;
    // Not the value: it may be a secret.
    if (environment.development) console.error(`The query parameter "${name}" is not of type ${codec.name}.`);
    return undefined;
  }, [codec, name, raw]);
};

/** A parameter that the screen can't do without. */
export const useRequiredAuthQueryParam = <Value>(
  name: string,
  codec: t.Type<Value, unknown>,
  options?: Options,
): NonNullable<Value> => {
  const value = useAuthQueryParam(name, codec, options);
  if (value) return value;
  throw new Error(`The query parameter "${name}" is missing, empty or unreadable.`);
};
