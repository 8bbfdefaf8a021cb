import type { HttpRequest } from '@/device/http/types';

/** A plain record is sent as its JSON text. */
export type RequestBody = string | URLSearchParams | object;

export type RequestOptions = Partial<Omit<HttpRequest, 'url' | 'body'>> & { body?: RequestBody };
export type RequestInput = string | { url: string; options: RequestOptions };

export type HeadersInput = Headers | Readonly<Record<string, string>> | readonly (readonly [string, string])[];

export const toHeaders = (headers: HeadersInput): Record<string, string> =>
  Object.fromEntries(headers instanceof Headers || Array.isArray(headers) ? headers : Object.entries(headers));

/** Names are compared without regard to case, as servers do. */
const mergeHeaders = (
  defaults: Readonly<Record<string, string>> = {},
  headers: Readonly<Record<string, string>> = {},
) => {
  const taken = new Set(Object.keys(headers).map((name) => name.toLowerCase()));
  const free = Object.entries(defaults).filter(([name]) => !taken.has(name.toLowerCase()));
  return { ...Object.fromEntries(free), ...headers };
};

export const toInput = (input: RequestInput) => (typeof input === 'string' ? { url: input, options: {} } : input);

/** What the input already settles stays: the setting that is made last sees the input first, and so wins. */
export const withDefaults = (input: RequestInput, defaults: RequestOptions) => {
  const { url, options } = toInput(input);
  return { url, options: { ...defaults, ...options, headers: mergeHeaders(defaults.headers, options.headers) } };
};
