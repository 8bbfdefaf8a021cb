export type QueryStringRecord = Readonly<Record<string, string>>;

/** The parameters of a query ("?…") or of a whole address. Of a repeated name the last counts. */
export const parseQueryString = (text: string): QueryStringRecord => {
  const query = /^[^?#]*\?([^#]*)/.exec(text)?.[1] ?? '';
  return Object.fromEntries(new URLSearchParams(query));
};

/** Those of the anchor too, which win: an authorization server may answer in either. */
export const parseAnswer = (address: string): QueryStringRecord => {
  const anchor = address.split('#').slice(1).join('#');
  return { ...parseQueryString(address), ...parseQueryString(`?${anchor}`) };
};
