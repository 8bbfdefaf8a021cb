import { type Map as ImmutableMap, isList, isMap } from '@/services/collections/immutable';

/** Plain or immutable. */
type Values = Readonly<Record<string, unknown>> | ImmutableMap<string, unknown>;

/** How a value stands in an address. */
type Write = (value: string) => string;

/** Inside the app nobody decodes a path, so its values stay as they are. */
const asWritten: Write = (value) => value;

const entriesOf = (values: Values): Array<[string, unknown]> =>
  isMap(values) ? [...(values as ImmutableMap<string, unknown>).entries()] : Object.entries(values);

const isParameterOf = (url: string, key: string): boolean =>
  [...url.matchAll(/[?&]([\w\-[\]]+)(?==|&|$)/g)].some(([, name]) => name === key);

const parameter = (key: string, value: unknown, write: Write): string => {
  if (typeof value === 'string' || typeof value === 'number' || typeof value === 'boolean') {
    return `${key}=${write(String(value))}`;
  }
  if (isList(value) || Array.isArray(value)) {
    return [...value].map((item) => `${key}[]=${write(String(item))}`).join('&');
  }
  return `${key}=${encodeURIComponent(JSON.stringify(value))}`;
};

/** A key that the address already has keeps its first value. */
export const appendQueryParam = (
  { key, value, url }: { key: string; value: unknown; url: string },
  write: Write = asWritten,
): string => {
  if (value === undefined || isParameterOf(url, key)) return url;
  return `${url}${url.includes('?') ? '&' : '?'}${parameter(key, value, write)}`;
};

export const appendQueryParams = ({ query, url }: { query: Values; url: string }, write: Write = asWritten): string =>
  entriesOf(query).reduce((built, [key, value]) => appendQueryParam({ key, value, url: built }, write), url);

export type UrlParts = {
  /** With placeholders: a colon and a name. */
  url: string;
  params?: Values;
  query?: Values;
  anchor?: string;
};

/**
 * Builds every address of the older application. Those that leave the app need their values encoded: for them, give the
 * encoder as `write`.
 */
export const buildUrl = ({ url, params = {}, query = {}, anchor }: UrlParts, write: Write = asWritten): string => {
  const values = new Map(entriesOf(params));
  const fill = (text: string) =>
    text.replace(/:(\w+)/g, (placeholder, name: string) => {
      const value = values.get(name) ?? values.get(name.toLowerCase());
      return value === undefined || value === null ? placeholder : write(String(value));
    });
  const hash = url.indexOf('#');
  const address = fill(hash < 0 ? url : url.slice(0, hash));
  const fragment = anchor || (hash < 0 ? '' : fill(url.slice(hash + 1)));
  return `${appendQueryParams({ query, url: address }, write)}${fragment && `#${fragment}`}`;
};

/** A text that isn't properly encoded stays as it came. */
const decode = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
};

/** A key without "=" has the value "1". */
export const getQueryParams = (url = ''): Record<string, string> => {
  const pieces = (url.split('?')[1] ?? '').split('&').filter(Boolean);
  return Object.fromEntries(
    pieces.map((piece) => {
      const [key = '', value = '1'] = piece.split('=');
      return [decode(key), decode(value)];
    }),
  );
};
