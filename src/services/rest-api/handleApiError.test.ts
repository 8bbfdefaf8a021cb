/*
 * Checks what follows from a failed call: a logout, a crash report or both, and what the report
 * may hold. Most failures are built by hand and go through one helper, which tells whether the
 * logout ran and which report was captured last. One test sends requests through the fake HTTP
 * layer instead, because there the stored login decides the outcome.
 */
import { crashService } from '@/device/crash-service/fake';
import { httpFake } from '@/device/http/fake';
import { storeLogin } from '@/testing/storedLogin';
import { isLeft, pipe } from '../codecs/either';
import { environment } from '../configuration/configuration';
import type { ApiError } from './ApiError';
import { handleApiError } from './handleApiError';
import { get, withHeaders } from './request';

const error = new Error('Not decoded: "secret"');
/**
 * The body holds the very word that the last test looks for in the report.
 */
const response = { body: '{"access_token":"secret"}', headers: {}, status: 200, statusText: '' };

const handle = (failure: ApiError, endpoint = 'https://api.example/x') => {
  const logout = jest.fn();
  handleApiError({ endpoint, error: failure, logout, method: 'POST' });
  // Without a capture there is no last call, so the report is undefined. An earlier capture in the
  // same test would still show up here, which is why the case without a report comes first.
  const [report] = crashService.capture.mock.lastCall ?? [];
  return { logsOut: logout.mock.calls.length > 0, report };
};

beforeEach(() => {
  jest.replaceProperty(environment, 'development', false);
});
afterEach(() => jest.restoreAllMocks());

it('logs out or reports, or both', () => {
  expect(handle({ error, type: 'AuthenticationError' })).toEqual({ logsOut: true, report: undefined });

  expect(handle({ error, input: { options: {}, url: '' }, type: 'RequestError' })).toMatchObject({
    logsOut: false,
    report: {
      error: new Error('API bad request on POST https://api.example/x'),
      fingerprint: ['response', 'POST', 'https://api.example/x'],
      level: 'warning',
      tags: { scope: 'api' },
    },
  });

  // Nothing marks this 401 as made with an old token, so it logs out and is reported as well.
  expect(handle({ error, response: { ...response, status: 401 }, type: 'ResponseError' })).toMatchObject({
    logsOut: true,
    report: {
      error: new Error('API bad response from POST https://api.example/x'),
      fingerprint: ['payload', 'POST', 'https://api.example/x'],
      level: 'error',
    },
  });
});

it('logs nobody out whose token has been replaced since the call began', async () => {
  storeLogin();
  httpFake.answer = () => ({ status: 401 });
  const call = async (token: string) => {
    const result = await pipe(get, withHeaders({ authorization: `Bearer ${token}` }))('https://api.example/x')();
    return isLeft(result) && handle(result.left).logsOut;
  };
  // Both calls are answered with 401 and differ in their token only. For the second one `send`
  // sets `hadOldToken`, and that holds the logout back.
  expect(await call('access-1')).toBe(true);
  expect(await call('access-0')).toBe(false);
});

it('reports nothing of an answer that holds tokens but its status', () => {
  // The end of this address, `/oauth2/token`, is what makes the handler leave out the body and the
  // decoder's error.
  const { report } = handle({ error, response, type: 'ResponseError' }, 'https://api.example/oauth2/token');
  expect(report?.extra).toMatchObject({ response: { status: 200 } });
  expect(JSON.stringify(report)).not.toContain('secret');
});
