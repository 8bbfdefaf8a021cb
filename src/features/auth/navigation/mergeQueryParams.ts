import { splitUrl } from '@/services/primitives/splitUrl';
import { encodeQueryValues } from '@/services/session/queryPairs';

const pairOf = (piece: string): [string, string] => {
  const [, name = '', value = ''] = /^([^=]*)=?(.*)$/s.exec(piece) ?? [];
  return [name, value];
};

/** Sets parameters of a location, which keeps its others as they are. One without a value is left out. */
export const mergeQueryParams =
  (parameters: Readonly<Record<string, unknown>>) =>
  (location: string): string => {
    const { anchor, path, query } = splitUrl(location);
    const given = Object.entries(parameters).filter(([, value]) => value !== undefined);
    const pairs = new Map([
      ...query.split('&').filter(Boolean).map(pairOf),
      ...Object.entries(encodeQueryValues(Object.fromEntries(given))),
    ]);
    const merged = Array.from(pairs, (pair) => pair.join('=')).join('&');
    return `${path}?${merged}${anchor}`;
  };
