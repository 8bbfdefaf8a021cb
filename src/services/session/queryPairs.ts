type Values = Readonly<Record<string, unknown>>;

const toText = (value: unknown): string => (typeof value === 'string' ? value : JSON.stringify(value));

/** Names and values ready for a query or a form; what is no text goes as its JSON. */
export const encodeQueryValues = (values: Values): Record<string, string> =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [encodeURIComponent(name), encodeURIComponent(toText(value))]),
  );

/** The pairs in their order, as they are. */
export const joinQueryPairs = (pairs: Readonly<Record<string, string>>): string =>
  Object.entries(pairs)
    .map((pair) => pair.join('='))
    .join('&');
