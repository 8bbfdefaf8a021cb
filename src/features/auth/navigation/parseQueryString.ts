import { splitUrl } from '@/services/primitives/splitUrl';

export type QueryStringRecord = Readonly<Record<string, string>>;

const readParams = (query: string): QueryStringRecord => Object.fromEntries(new URLSearchParams(query));

/** The parameters of a query ("?…") or of a whole address. Of a repeated name the last counts. */
export const parseQueryString = (text: string): QueryStringRecord => readParams(splitUrl(text).query);

/** Those of the anchor too, which win: an authorization server may answer in either. */
export const parseAnswer = (address: string): QueryStringRecord => {
  const { anchor, query } = splitUrl(address);
  return { ...readParams(query), ...readParams(anchor.slice(1)) };
};
