/*
 * Checks the browser's crash service from outside, by reading what it hands to a mocked `fetch`.
 * Each test loads the module anew, because its one-time start, its tags and its user last as long
 * as the module does. `report` captures an error and lets the queue drain, so that `sentEvents`
 * can then read the recorded bodies.
 */
import type { CrashService, CrashServiceOptions } from './types';

const options: CrashServiceOptions = {
  dsn: 'http://key@crashes.example:4000/crash/1',
  environment: 'staging',
  release: '3.30.0',
  debug: false,
  maxBreadcrumbs: 10,
  ignoreErrors: ['Loading chunk'],
  denyUrls: [/localhost/],
  // Lets through only events with a fingerprint, which `report` adds to each of its own.
  beforeSend: (event) => (event.fingerprint ? event : null),
};

const server = jest.spyOn(globalThis, 'fetch');
let service: CrashService;

beforeEach(() => {
  // The reset drops the mocked answer together with the recorded calls, so the answer is set
  // again.
  server.mockReset().mockResolvedValue(new Response('{}'));
  jest.isolateModules(() => {
    service = require('./index.web').crashService;
  });
});

const report = async (error: unknown, extra?: Record<string, unknown>) => {
  await service.capture({ error, extra, fingerprint: ['store'], tags: { scope: 'store' } });
  // `capture` resolves before the client has handled the report; a timer fires only after the
  // waiting promise callbacks have run.
  await new Promise((resolve) => setTimeout(resolve, 0));
};

/**
 * A body has three lines: envelope header, item header and, at index 2, the event.
 */
const sentEvents = () => server.mock.calls.map(([, init]) => JSON.parse(String(init?.body).split('\n')[2] ?? ''));

test('what is reported before the start is sent after it, to the intake of the DSN', async () => {
  service.setTag('role', 'GUEST');
  await report(new TypeError('broken'), { cause: new Error('why') });
  expect(server).not.toHaveBeenCalled();
  service.init(options);
  await report('a text');

  expect(server.mock.calls[0]?.[0]).toBe(
    'http://crashes.example:4000/crash/api/1/envelope/?sentry_key=key&sentry_version=7',
  );
  expect(sentEvents()).toMatchObject([
    {
      exception: { values: [{ type: 'TypeError', value: 'broken' }] },
      extra: { cause: { message: 'why' } },
      tags: { role: 'GUEST', scope: 'store' },
    },
    { exception: { values: [{ value: 'a text' }] } },
  ]);
});

test('ignored errors, refused scripts and what the last check keeps back are not sent', async () => {
  service.init(options);
  await report(new Error('Loading chunk 7 failed'));
  await report(Object.assign(new Error('x'), { stack: 'Error: x\n    at run (http://localhost:3000/a.js:1:2)' }));
  await service.capture({ error: new Error('no fingerprint') });
  // Shows that the service still sends after holding back the three before.
  await report(new Error('last'));
  expect(sentEvents().map((event) => event.exception.values[0].value)).toEqual(['last']);
});

test('a report whose additions hold themselves goes without them; without a DSN nothing goes', async () => {
  const circle: Record<string, unknown> = {};
  // JSON can't write a record that holds itself, so the first attempt to write this event throws.
  circle.self = circle;
  service.init(options);
  await report(new Error('circle'), circle);
  expect(sentEvents()).toHaveLength(1);

  server.mockClear();
  // The first start of a service settles its client for good, so the empty DSN needs a fresh
  // module.
  jest.isolateModules(() => {
    service = require('./index.web').crashService;
  });
  service.init({ ...options, dsn: '' });
  await report(new Error('nobody hears'));
  expect(server).not.toHaveBeenCalled();
});
