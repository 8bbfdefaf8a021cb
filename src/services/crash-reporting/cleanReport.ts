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

/** Most texts of a large report hold nothing of the kind, and patterns are slow. */
const mayHoldSecrets = (text: string): boolean =>
  text.includes('=') || text.includes('"') || text.includes('/authentication/');

const cleanText = (text: string): string =>
  mayHoldSecrets(text) ? cleanUrl(text.replace(quotedSecrets, '"$1":""')) : text;

const isTokenRequest = (record: object): boolean =>
  'grant_type' in record || 'strategy' in record || 'code_verifier' in record;

const toRecord = (value: object): Record<string, unknown> => {
  if (isKeyed(value)) return value.toObject();
  // The members of an error that tell something are not its own enumerable ones.
  if (value instanceof Error) return { ...value, message: value.message, name: value.name };
  return value as Record<string, unknown>;
};

/** What became of each object, so that one that stands in many places is looked through once. */
type Known = Map<object, unknown>;

const clean = (value: unknown, known: Known): unknown => {
  if (typeof value === 'string') return cleanText(value);
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Date) return value.toJSON();
  if (known.has(value)) return known.get(value);

  known.set(value, '[circular]');
  const isSequence = Array.isArray(value) || (isCollection(value) && !isKeyed(value));
  const cleaned = isSequence
    ? Array.from(value as Iterable<unknown>, (item) => clean(item, known))
    : cleanMembers(toRecord(value), known);
  known.set(value, cleaned);
  return cleaned;
};

const cleanMembers = (record: Record<string, unknown>, known: Known): Record<string, unknown> => {
  const hasCode = isTokenRequest(record);
  const cleaned: Record<string, unknown> = {};
  for (const name of Object.keys(record)) {
    const isSecret = secretMembers.has(name.toLowerCase()) || (hasCode && name === 'code');
    if (!isSecret) cleaned[name] = clean(record[name], known);
  }
  return cleaned;
};

/** What a crash report may carry of the given data: plain records without passwords, tokens and typed values. */
export const cleanReport = (extra: Readonly<Record<string, unknown>>): Record<string, unknown> =>
  clean(extra, new Map()) as Record<string, unknown>;
