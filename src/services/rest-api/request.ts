/*
 * Builds calls to an API out of small functions and runs them through `http.send`. A preset such
 * as `get` is `send` with default options, and each `with...` function wraps a request in another
 * that changes the input on its way in or the result on its way out. Nothing is sent before the
 * function returned for an address is called. A failure without a usable answer comes back as a
 * `RequestError`; a bad status or an answer that can't be decoded comes back as a `ResponseError`.
 * Order counts in a pipe: a mapper placed after the decoder gets decoded data.
 */
import { http } from '@/device/http';
import type { HttpRequest, HttpResponse } from '@/device/http/types';
import { type Either, isLeft, left, right } from '../codecs/either';
import { pathReporter } from '../codecs/reporter';
import type { t } from '../codecs/t';
import { splitUrl } from '../primitives/splitUrl';
import { endsSession } from '../session/renewTokens';
import type { RequestError, ResponseError } from './ApiError';
import { hasDotSegments } from './apiUrl';
import {
  type HeadersInput,
  type RequestBody,
  type RequestInput,
  type RequestOptions,
  toHeaders,
  toInput,
  withDefaults,
} from './RequestInput';

export type ResponseRecord<Data> = { response: HttpResponse; data: Data };

/** Describes a call. Applied to an address it gives the call itself, which runs when called and never rejects. */
export type Request<Data> = (
  input: RequestInput,
) => () => Promise<Either<RequestError | ResponseError, ResponseRecord<Data>>>;

/**
 * The wrapper added last runs first, so its options are already in the input when the inner ones
 * offer theirs as defaults. That is why the later of two settings wins: `include` followed by
 * `omit` sends `omit`.
 */
const withOptions =
  (options: RequestOptions) =>
  <Data>(request: Request<Data>): Request<Data> =>
  (input) =>
    request(withDefaults(input, options));

/**
 * Can throw, for example on a circular object, so `send` calls it inside its `try`.
 */
const toText = (body: RequestBody | undefined): string | undefined => {
  if (body === undefined || typeof body === 'string') return body;
  return body instanceof URLSearchParams ? body.toString() : JSON.stringify(body);
};

/** Whether the call was made with an access token that has been replaced since. Then its refusal means nothing. */
const hadOldToken = async (headers: RequestOptions['headers']): Promise<boolean> => {
  // `Headers` finds the name whatever its case. Without a bearer token the result is undefined,
  // and the call doesn't count as made with an old one.
  const token = /^Bearer (.+)/.exec(new Headers(headers).get('Authorization') ?? '')?.[1];
  // If the check itself fails, the token counts as current, so the 401 keeps its usual effect.
  return token !== undefined && !(await endsSession(token).catch(() => true));
};

/** One exchange, without any presets. */
export const send: Request<string> = (input) => async () => {
  const { url, options } = toInput(input);
  const { body, method = 'GET', ...rest } = options;
  try {
    // Thrown before `http.send`, so nothing leaves the device, and caught below, so the caller
    // gets a `RequestError`.
    if (hasDotSegments(url)) throw new Error('The address must not hold "." or ".." as a segment.');
    const response = await http.send({ ...rest, method, url, body: toText(body) });
    // Statuses outside 200 to 299 are failures here, a 304 as much as a 500.
    if (response.status >= 200 && response.status <= 299) return right({ response, data: response.body });
    const error = new Error(`Request responded with status code ${response.status}`);
    // The token is checked for a 401 only. The flag is left out of the error unless it is true.
    const isOld = response.status === 401 && (await hadOldToken(rest.headers));
    return left({ type: 'ResponseError', error, response, ...(isOld && { hadOldToken: true }) });
  } catch (reason) {
    // Anything can be thrown in JavaScript, so a value that is no `Error` is wrapped in one.
    // Aborted requests end up here too.
    const error = reason instanceof Error ? reason : new Error(String(reason));
    return left({ type: 'RequestError', error, input: { url, options } });
  }
};

const json = { Accept: 'application/json', 'Content-Type': 'application/json' };

/**
 * These options sit closest to `send`, so any wrapper or the input itself overrides them.
 */
const preset = (method: string): Request<string> =>
  withOptions({ method, cache: 'no-store', credentials: 'same-origin', headers: json })(send);

export const get = preset('GET');
export const post = preset('POST');
export const put = preset('PUT');
export const patch = preset('PATCH');
export const del = preset('DELETE');

export const withCache = (cache: HttpRequest['cache']) => withOptions({ cache });
export const withCredentials = (credentials: HttpRequest['credentials']) => withOptions({ credentials });
export const withSignal = (signal: AbortSignal | undefined) => withOptions({ signal });
export const withHeaders = (headers: HeadersInput) => withOptions({ headers: toHeaders(headers) });
export const withBody = (body: RequestBody) => withOptions({ body });

type UrlParams = Readonly<Record<string, string | number | boolean | undefined>>;

/** Adds to the address's query what it doesn't hold yet. */
export const withUrlParams =
  (params: UrlParams) =>
  <Data>(request: Request<Data>): Request<Data> =>
  (input) => {
    const { url, options } = toInput(input);
    const { anchor, path, query } = splitUrl(url);
    // Parsed only to look up names. What gets sent is the original text, since writing it out
    // again could change its encoding.
    const present = new URLSearchParams(query);
    const added = new URLSearchParams();
    for (const [name, value] of Object.entries(params)) {
      if (value !== undefined && !present.has(name)) added.set(name, String(value));
    }
    // Empty parts are dropped, so no stray `&` or `?` appears. With `page=1` present and `q` set
    // to `a b`, the result is `page=1&q=a+b`.
    const wholeQuery = [query, added.toString()].filter(Boolean).join('&');
    return request({ url: path + (wholeQuery && `?${wholeQuery}`) + anchor, options });
  };

export const withMapper =
  <Data, Result>(operation: (data: Data) => Result) =>
  (request: Request<Data>): Request<Result> =>
  (input) => {
    // Only prepares the call; it is sent when the returned function runs.
    const run = request(input);
    return async () => {
      const result = await run();
      // A failure passes through untouched and the operation isn't called. On success the response
      // stays beside the new data.
      return isLeft(result) ? result : right({ ...result.right, data: operation(result.right.data) });
    };
  };

const decode = <Value>(codec: t.Type<Value, unknown>, { response, data }: ResponseRecord<unknown>) => {
  const isText = typeof data === 'string';
  // Gives the failed response a body in text form even if an earlier mapper has turned the data
  // into something else.
  const fail = (error: Error) =>
    left({
      type: 'ResponseError' as const,
      error,
      response: { ...response, body: isText ? data : JSON.stringify(data) },
    });
  try {
    // Text is parsed first, and invalid JSON throws into the `catch` below. Data that is no longer
    // text goes to the codec as it is.
    const result = codec.decode(isText ? JSON.parse(data || '{}') : data);
    return isLeft(result) ? fail(new Error(pathReporter(result.left))) : right({ response, data: result.right });
  } catch (error) {
    return fail(error instanceof Error ? error : new Error(String(error)));
  }
};

/** Reads the answer as JSON, an empty one as an empty object, and decodes it. */
export const withDecoder =
  <Value>(codec: t.Type<Value, unknown>) =>
  (request: Request<unknown>): Request<Value> =>
  (input) => {
    // Offered as a default only, so an `Accept` header given with the input stays.
    const run = request(withDefaults(input, { headers: { Accept: 'application/json' } }));
    return async () => {
      const result = await run();
      return isLeft(result) ? result : decode(codec, result.right);
    };
  };
