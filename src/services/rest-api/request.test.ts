/*
 * Checks how calls are put together and what they yield, with the HTTP layer replaced by a fake.
 * Each test builds a request, applies it to an address and runs it. It then looks either at what
 * reached `http.send` or at the left or right value that came back. Failures are expected as
 * values, so no test waits for a rejection.
 */
import { http } from '@/device/http';
import { httpFake } from '@/device/http/fake';
import { partial, strict } from '../codecs/collections';
import { isLeft, pipe } from '../codecs/either';
import { t } from '../codecs/t';
import { apiPath } from './apiUrl';
import {
  get,
  post,
  withBody,
  withCache,
  withCredentials,
  withDecoder,
  withHeaders,
  withMapper,
  withSignal,
  withUrlParams,
} from './request';

const url = 'https://api.example/v1/tags';
/**
 * The request handed over last, or undefined while nothing has been sent.
 */
const sent = () => jest.mocked(http.send).mock.lastCall?.[0];

test('a preset asks for JSON and stores nothing', async () => {
  await get(url)();
  const headers = { Accept: 'application/json', 'Content-Type': 'application/json' };
  expect(sent()).toEqual({ method: 'GET', url, cache: 'no-store', credentials: 'same-origin', headers });
});

test('the setting made last wins, and what comes with the address wins over all', async () => {
  const request = pipe(
    post,
    withCache('default'),
    withCredentials('include'),
    withCredentials('omit'),
    withHeaders({ Authorization: 'old', 'X-A': 'a' }),
    withHeaders([['authorization', 'new']]),
    withHeaders(new Headers({ 'content-type': 'text/plain' })),
    withBody({ a: 1, b: undefined }),
  );
  // The `reload` given with the address beats `withCache('default')`, and `omit` beats the earlier
  // `include`. Header names match whatever their case, so `authorization` takes the place of
  // `Authorization`. JSON leaves out `b`, which is undefined.
  await request({ url, options: { cache: 'reload' } })();
  expect(sent()).toMatchObject({ method: 'POST', cache: 'reload', credentials: 'omit', body: '{"a":1}' });
  expect(sent()?.headers).toEqual({
    Accept: 'application/json',
    'X-A': 'a',
    authorization: 'new',
    'content-type': 'text/plain',
  });
  // Parameters are sent as form text and not as JSON, so the `&` inside the value becomes `%26`.
  await pipe(post, withBody(new URLSearchParams({ code: 'a&b' })))(url)();
  expect(sent()?.body).toBe('code=a%26b');
});

// A parameter already in the address keeps its value, so `page=1` stays. The old query is kept as
// text, which leaves the malformed `%zz` as it was, and additions go before the anchor.
test.each([
  ['', '?page=2&q=a+b'],
  ['?page=1', '?page=1&q=a+b'],
  ['?x=%zz#top', '?x=%zz&page=2&q=a+b#top'],
])('query parameters join "%s"', async (before, after) => {
  await pipe(get, withUrlParams({ page: 2, q: 'a b', none: undefined }))(url + before)();
  expect(sent()?.url).toBe(url + after);
});

test('decodes and maps the answer; an empty one counts as an empty object', async () => {
  const request = pipe(
    get,
    withDecoder(partial({ name: t.string })),
    withMapper((tag) => tag.get('name') ?? 'none'),
  );
  // An answer without a body is read as `{}`. The codec lets `name` be missing, so the mapper
  // falls back to "none".
  httpFake.answer = () => ({ status: 204 });
  expect(await request(url)()).toMatchObject({ right: { data: 'none', response: { status: 204 } } });
  httpFake.answer = () => ({ body: { name: 'a' } });
  expect(await request(url)()).toMatchObject({ right: { data: 'a' } });
});

// The first row fails on its status, before the decoder sees it. The other two have status 200 and
// fail in decoding, yet give the same type of error. The parser's message is matched loosely, as
// its wording depends on the JavaScript engine.
test.each([
  ['a status', { status: 500, body: { code: 1 } }, 'Request responded with status code 500', 500],
  ['no JSON', { body: '<html>' }, expect.stringContaining('<'), 200],
  ['another shape', { body: { id: 'x' } }, 'Invalid value "x" supplied to : Map/id: number', 200],
])('%s makes a failed response', async (_, answer, message, status) => {
  httpFake.answer = () => answer;
  const result = await pipe(get, withDecoder(strict({ id: t.number })))(url)();
  const body = typeof answer.body === 'string' ? answer.body : JSON.stringify(answer.body);
  expect(result).toMatchObject({ left: { type: 'ResponseError', error: { message }, response: { status, body } } });
});

test('without an answer the request has failed, whatever the reason', async () => {
  // Turning a circular body into JSON throws. That happens within the call, so it comes back as a
  // failure and not as an exception.
  const circular: Record<string, unknown> = {};
  circular.self = circular;
  expect(await pipe(post, withBody(circular))(url)()).toMatchObject({ left: { type: 'RequestError', input: { url } } });

  const abortion = new AbortController();
  // This answer never comes, so only the abort can end the call.
  httpFake.answer = () => new Promise(() => undefined);
  const running = pipe(get, withSignal(abortion.signal))(url)();
  abortion.abort();
  expect(await running).toMatchObject({ left: { type: 'RequestError', error: { name: 'AbortError' } } });
});

test('a value never leaves its segment of the path', async () => {
  const path = (id: string) => `https://api.example:4000${apiPath('/v1/tags/:id/forms/:formId', { id, formId: 7 })}`;
  // A replacement text would give `$&` a special meaning in `replace`. `apiPath` passes a
  // function, so the characters survive and are encoded as `%24%26`.
  expect(path('../a?b#$&')).toBe('https://api.example:4000/v1/tags/..%2Fa%3Fb%23%24%26/forms/7');
  // Encoding leaves dots as they are, so these two values reach the address unchanged and `send`
  // has to refuse them.
  for (const id of ['.', '..']) {
    const result = await get(path(id))();
    expect(isLeft(result) && result.left.type).toBe('RequestError');
  }
  expect(await get('https://api.example/v1/%2e%2E/users')()).toMatchObject({ left: { type: 'RequestError' } });
  // Has to stand before the last call, which does get sent.
  expect(http.send).not.toHaveBeenCalled();
  // Dots within a longer segment, or after the question mark, are no reason to refuse.
  expect(await get('https://api.example/v1/a..b/?next=../x')()).toMatchObject({ _tag: 'Right' });
});
