import { splitUrl } from '../primitives/splitUrl';

/** From a parameter's name to its text; parameters written as name[inner] stand together under their name. */
export type QueryRecord = { [name: string]: string | Record<string, string> | undefined };

/** Names come from links, so none of them may reach what all objects inherit. */
const emptyRecord = <Value>(): Record<string, Value> => Object.create(null);

/** What follows a second "?" belongs to no parameter. */
const readParams = (query: string) => new URLSearchParams(query.split('?', 1)[0]);

/** The address after a change of its parameters. */
const changeParams = (url: string, change: (params: URLSearchParams) => void): string => {
  const { anchor, path, query } = splitUrl(url);
  const params = readParams(query);
  change(params);
  const changed = params.toString();
  return path + (changed && `?${changed}`) + anchor;
};

export function getQueryParams(url: string, options?: { objectParams?: false }): Record<string, string>;
export function getQueryParams(url: string, options: { objectParams: boolean }): QueryRecord;
export function getQueryParams(url: string, { objectParams = false } = {}): QueryRecord {
  const record = emptyRecord<string | Record<string, string>>();
  for (const [name, value] of readParams(splitUrl(url).query)) {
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
  (url: string): string =>
    changeParams(url, (params) => {
      for (const [name, value] of Object.entries(parameters)) params.set(name, String(value));
    });

export const removeQueryParams =
  (names: readonly string[]) =>
  (url: string): string =>
    changeParams(url, (params) => {
      for (const name of names) params.delete(name);
    });

/** Fills the placeholders of a path inside the app, which takes values as they are. */
export const fillPathParams = (path: string, parameters: Readonly<Record<string, unknown>>): string =>
  Object.entries(parameters).reduce((filled, [name, value]) => filled.replace(`:${name}`, () => String(value)), path);
