/** From a parameter's name to its text; parameters written as name[inner] stand together under their name. */
export type QueryRecord = { [name: string]: string | Record<string, string> | undefined };

/** Names come from links, so none of them may reach what all objects inherit. */
const emptyRecord = <Value>(): Record<string, Value> => Object.create(null);

const parse = (url: string) => {
  const [path = '', query = ''] = url.split('?');
  return { path, params: new URLSearchParams(query) };
};

const write = (path: string, params: URLSearchParams): string => {
  const query = params.toString();
  return query ? `${path}?${query}` : path;
};

export function getQueryParams(url: string, options?: { objectParams?: false }): Record<string, string>;
export function getQueryParams(url: string, options: { objectParams: boolean }): QueryRecord;
export function getQueryParams(url: string, { objectParams = false } = {}): QueryRecord {
  const record = emptyRecord<string | Record<string, string>>();
  for (const [name, value] of parse(url).params) {
    const [, group, member] = (objectParams && /^\[*([^[]+)\[(.+)\]/s.exec(name)) || [];
    if (group === undefined || member === undefined) {
      record[name] = value;
      continue;
    }
    const before = record[group];
    const members = typeof before === 'object' ? before : emptyRecord<string>();
    members[member] = value;
    record[group] = members;
  }
  return record;
}

/** Sets parameters of an address; the others stay. */
export const addQueryParams =
  (parameters: Readonly<Record<string, unknown>>) =>
  (url: string): string => {
    const { path, params } = parse(url);
    for (const [name, value] of Object.entries(parameters)) params.set(name, String(value));
    return write(path, params);
  };

export const removeQueryParams =
  (names: readonly string[]) =>
  (url: string): string => {
    const { path, params } = parse(url);
    for (const name of names) params.delete(name);
    return write(path, params);
  };

/** Fills the placeholders of a path inside the app, which takes values as they are. */
export const fillPathParams = (path: string, parameters: Readonly<Record<string, unknown>>): string =>
  Object.entries(parameters).reduce((filled, [name, value]) => filled.replace(`:${name}`, () => String(value)), path);
