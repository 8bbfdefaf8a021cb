import { isCollection, isKeyed } from 'immutable';
import { cleanUrl } from '../tracking/cleanLocation';

/** Members that hold secrets, or what the user typed. Header names come in any letter case. */
const secretMembers = new Set([
  'access_token',
  'authorization',
  'code_verifier',
  'form',
  'id_token',
  'merchantsselectiontoken',
  'newpassword',
  'oauth2authorizationcode',
  'oldpassword',
  'password',
  'refresh_token',
  'set-cookie',
  'token',
  'verificationcode',
  'x-tarvelino-autologin-code',
  'x-tarvelino-merchants-selection-token',
]);

/** The same members in an answer's text, or where the complaint of a decoder quotes it. */
const quotedSecrets = new RegExp(`"(${[...secretMembers].join('|')})"\\s*:\\s*"[^"\\\\]*(\\\\.[^"\\\\]*)*"`, 'gi');

const cleanText = (text: string): string => cleanUrl(text.replace(quotedSecrets, '"$1":""'));

const isTokenRequest = (entries: ReadonlyArray<readonly [string, unknown]>): boolean =>
  entries.some(([name]) => name === 'grant_type' || name === 'strategy' || name === 'code_verifier');

const toEntries = (value: object): Array<[string, unknown]> => {
  if (isKeyed(value)) return Array.from(value.entries(), ([name, member]) => [String(name), member]);
  // The members of an error that tell something are not its own enumerable ones.
  if (value instanceof Error) return Object.entries({ ...value, message: value.message, name: value.name });
  return Object.entries(value);
};

const clean = (value: unknown, around: readonly object[]): unknown => {
  if (typeof value === 'string') return cleanText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Date) return value.toJSON();
  if (around.includes(value)) return '[circular]';

  const within = [...around, value];
  if (Array.isArray(value) || (isCollection(value) && !isKeyed(value))) {
    return Array.from(value as Iterable<unknown>, (item) => clean(item, within));
  }
  const entries = toEntries(value);
  const hasCode = isTokenRequest(entries);
  return Object.fromEntries(
    entries
      .filter(([name]) => !secretMembers.has(name.toLowerCase()) && !(hasCode && name === 'code'))
      .map(([name, member]) => [name, clean(member, within)]),
  );
};

/** What a crash report may carry of the given data: plain records without passwords, tokens and typed values. */
export const cleanReport = (extra: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  clean(extra, []) as Record<string, unknown>;
