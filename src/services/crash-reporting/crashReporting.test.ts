/*
 * Sends reports through captureSentryException to a fake crash service and looks at what arrives:
 * secrets removed, errors and circular records made plain. It also checks that development keeps
 * reports on the console, and that the filters which setupSentry hands to the service let the
 * right events through.
 */
import { fromJS, Map as ImmutableMap, List } from 'immutable';
import { build } from '@/device/build';
import { crashService } from '@/device/crash-service/fake';
import { environment } from '../configuration/configuration';
import { captureSentryException } from './captureSentryException';
import { setupSentry } from './setupSentry';

const options = { fingerprint: ['leave-review'], level: 'error', tags: {} } as const;

/**
 * Gives back what the service was last handed, which is the cleaned report and not the data passed
 * in.
 */
const report = async (extra?: Record<string, unknown>) => {
  await captureSentryException({ error: new Error('broken'), options: { ...options, extra } });
  return crashService.capture.mock.lastCall?.[0];
};

// In development nothing would reach the service, so the tests start with that flag off.
beforeEach(() => {
  jest.replaceProperty(environment, 'development', false);
});
afterEach(() => jest.restoreAllMocks());

it('sends no secret, wherever it stands and whoever sends it', async () => {
  // Maps and lists are mixed with plain records because cleaning has to pass through both. The
  // whole form goes, while of the link only the parameter's value is emptied.
  const state = ImmutableMap<string, unknown>({
    deepLink: 'https://www.tarvelino.it/dashboard?altk=secret&tab=1',
    form: fromJS({ card: { number: 'secret' } }),
    requestMaker: fromJS({ intent: 'QUOTE', merchantsSelectionToken: 'secret', oauth2AuthorizationCode: 'secret' }),
    toasts: List([fromJS({ password: 'secret', message: 'kept' })]),
  });
  const headers = {
    AUTHORIZATION: 'Bearer secret',
    date: 'today',
    'Set-Cookie': 'secret',
    'x-tarvelino-autologin-code': 'secret',
    'x-tarvelino-merchants-selection-token': 'secret',
  };
  // The escaped quote inside the token must not end the match early, or "secret" would be left
  // over. The numeric code stays, because nothing marks this record as a token request.
  const answer = { body: '{"name":"Ada","token" : "a\\"secret"}', code: 9043, headers };
  // Here code is dropped, since strategy and code_verifier stand beside it.
  const request = { code: 'secret', code_verifier: 'secret', strategy: 'authorization_code' };

  const sent = await report({ answer, request, state, tokens: [{ access_token: 'secret', scope: 'openid' }] });

  expect(JSON.stringify(sent)).not.toContain('secret');
  expect(sent?.extra).toEqual({
    answer: { body: '{"name":"Ada","token":""}', code: 9043, headers: { date: 'today' } },
    request: { strategy: 'authorization_code' },
    state: {
      deepLink: 'https://www.tarvelino.it/dashboard?altk=&tab=1',
      requestMaker: { intent: 'QUOTE' },
      toasts: [{ message: 'kept' }],
    },
    tokens: [{ scope: 'openid' }],
  });
});

it('sends errors and records that hold themselves', async () => {
  const loop: Record<string, unknown> = { name: 'loop' };
  loop.self = loop;
  // The missing member may stay in the report as undefined: toEqual passes over it.
  const sent = await report({ exception: new TypeError('why'), loop, missing: undefined });
  expect(sent).toMatchObject({ ...options, error: new Error('broken') });
  expect(sent?.extra).toEqual({
    exception: { message: 'why', name: 'TypeError' },
    loop: { name: 'loop', self: '[circular]' },
  });
});

it('writes to the console in development and sends nothing', async () => {
  // A plain assignment is enough, because beforeEach replaced this property and restoring the
  // mocks puts the original value back.
  environment.development = true;
  const log = jest.spyOn(console, 'error').mockReturnValue();
  await report();
  expect(log).toHaveBeenCalledTimes(1);
  expect(crashService.capture).not.toHaveBeenCalled();
});

it('lets only reports through that somebody made on purpose', async () => {
  // The setting is split into patterns when setupSentry runs, so it must be in place before that
  // call.
  build.settings.SENTRY_DENIED_HOSTS = 'localhost,tarvelino.es';
  await setupSentry({ application: 'tarvelino', dsn: 'https://key@host/1', platform: 'android', release: 'v3.30.0' });
  const { beforeSend, denyUrls } = crashService.init.mock.lastCall?.[0] ?? {};
  const reported = { fingerprint: ['store'] };

  expect(beforeSend?.(reported, null)).toBe(reported);
  expect(beforeSend?.({ message: 'caught by the kit' }, null)).toBeNull();
  const isDenied = (url: string) => denyUrls?.some((pattern) => new RegExp(pattern).test(url));
  expect(['http://localhost:4000/spa.js', 'https://www.staging.tarvelino.es/spa.js'].every(isDenied)).toBe(true);
  // Labels before the host must end in a dot, so a longer name with the same ending isn't denied.
  expect(isDenied('https://nottarvelino.es/spa.js')).toBe(false);
  expect(crashService.setTag).toHaveBeenCalledWith('role', 'GUEST');
});
