/*
 * Runs the whole server and asks it over HTTP with `fetch`, while reaching straight into
 * `sandbox.state` to order faults and to see what was noted. One server serves these tests, so
 * what a call leaves in the state is still there for the next test, apart from the faults. The
 * last test starts a server of its own, because it has to stop it.
 */
import assert from 'node:assert/strict';
import { after, before, beforeEach, test } from 'node:test';
import type { Fault } from '../data/types/observations.ts';
import { type Sandbox, startSandbox } from '../server.ts';
import { logIn } from '../testing/logIn.ts';

const webOrigin = 'http://localhost:3000';
let sandbox: Sandbox;
before(async () => {
  sandbox = await startSandbox({ port: 0, webOrigins: [webOrigin] });
});
after(() => sandbox.stop());
// A fault that no call has matched stays in the list and would spoil the next test's answers.
beforeEach(() => {
  sandbox.state.faults = [];
});

const configuration = '/api/v1/configs/mobile-native';
const ask = (path: string, init?: RequestInit) => fetch(sandbox.origin + path, init);

test('a browser may send and read what the app needs, on the app’s own page only', async () => {
  const preflight = (origin: string) =>
    ask('/api/v1/anything', {
      method: 'OPTIONS',
      headers: {
        Origin: origin,
        'Access-Control-Request-Method': 'PATCH',
        'Access-Control-Request-Headers': 'authorization,x-tarvelino-client-session-id',
      },
    });
  const { headers } = await preflight(webOrigin);
  assert.equal(headers.get('Access-Control-Allow-Origin'), webOrigin);
  assert.match(headers.get('Access-Control-Allow-Methods') ?? '', /PATCH/);
  // The pattern depends on order: `Authorization` has to stand before the session header in the
  // list given to `cors`.
  assert.match(headers.get('Access-Control-Allow-Headers') ?? '', /Authorization.*X-Tarvelino-Client-Session-ID/);
  assert.equal((await preflight('http://thief.example')).headers.get('Access-Control-Allow-Origin'), null);

  // Browsers heed the exposed headers on the answer itself, so a real call is needed here and not
  // a preflight.
  const answer = await ask(configuration, { headers: { Origin: webOrigin } });
  assert.match(answer.headers.get('Access-Control-Expose-Headers') ?? '', /X-Tarvelino-Autologin-Code/);
});

test('a fault takes the place of the answer as often as it was ordered', async () => {
  const order = async (fault: Fault, path: string) => {
    sandbox.state.faults = [fault];
    return [(await ask(path)).status, (await ask(path)).status, (await ask(path)).status];
  };
  // Without `times` a fault counts once: 1 - 1 = 0 removes it at the first match, hence 503 and
  // then the endpoint's 200. With `times: 2` it lasts for two calls, and one ordered for POST is
  // never used up by these GETs.
  assert.deepEqual(await order({ path: configuration, status: 503 }, configuration), [503, 200, 200]);
  assert.deepEqual(await order({ path: '/api/*', status: 418, times: 2 }, configuration), [418, 418, 200]);
  assert.deepEqual(await order({ path: configuration, method: 'POST', status: 503 }, configuration), [200, 200, 200]);

  // Dropping destroys the socket, so `fetch` rejects and there is no status to compare.
  sandbox.state.faults = [{ path: configuration, drop: true }];
  await assert.rejects(ask(configuration, { method: 'POST', body: 'read before the fault' }));

  const inbox = '/api/merchant-dashboard-api';
  sandbox.state.faults = [{ path: inbox, operationName: 'ArchiveMerchantQuote', status: 200, body: { errors: [] } }];
  // Both calls go to the same path at once, so only the operation name in the body can tell which
  // of them the fault is for. The single error in `counters` shows that the endpoint answered that
  // one, as the fault's own list is empty.
  const [counters, archive] = await Promise.all(
    ['InboxCountersQuery', 'ArchiveMerchantQuote'].map(async (operationName) => {
      const headers = { 'Content-Type': 'application/json' };
      const body = JSON.stringify({ query: '{ __typename }', operationName });
      return (await ask(inbox, { method: 'POST', headers, body })).json();
    }),
  );
  assert.deepEqual([counters.errors.length, archive.errors], [1, []]);

  sandbox.state.faults = [{ path: configuration, status: 422, body: { code: 9022, details: [] } }];
  const answer = await ask(configuration, { headers: { Origin: webOrigin } });
  // A browser hides an answer without this header from the page, so ordered faults need it as much
  // as real answers do.
  assert.equal(answer.headers.get('Access-Control-Allow-Origin'), webOrigin);
  assert.deepEqual(await answer.json(), { code: 9022, details: [] });
});

test('the older client gets no empty members, the newer one gets them as null', async () => {
  const path = '/api/v1/aggregate/global/users/self';
  const headers = { Authorization: `Bearer ${await logIn(sandbox.origin, 'piera')}` };
  const newer = await (await ask(path, { headers })).json();
  const older = await (
    await ask(path, { headers: { ...headers, 'X-Tarvelino-Application-Version': 'v3.30.0' } })
  ).json();
  assert.equal(newer.merchants[0].description, null);
  assert.ok(!('description' in older.merchants[0]));
  // `links` is nested in a list's item, so this shows that nulls are dropped at depth too.
  assert.ok(!('facebook' in older.merchants[0].links));
});

test('a malformed body is refused by its first wrong member', async () => {
  const post = async (body: string) =>
    (
      await ask('/api/v1/users/magic-link', { method: 'POST', headers: { 'Content-Type': 'application/json' }, body })
    ).json();
  assert.equal((await post('{"email"')).code, 8000);
  assert.deepEqual((await post('{}')).details, [{ field: 'email', code: 9001 }]);
  assert.deepEqual((await post('{"email": 1}')).details, [{ field: 'email', code: 9004 }]);
});

test('a path that nobody serves is written down, also when others are asked meanwhile', async () => {
  sandbox.state.faults = [{ path: '/api/v1/uzers/*', delayMs: 50 }];
  const wrong = ask('/api/v1/uzers/self?page[limit]=10');
  // A fault leaves the list before its delay begins, so an empty list means that the wrong call is
  // now waiting. The call after the loop then runs in between, and the wrong one must still be
  // noted with its own path and query.
  while (sandbox.state.faults.length > 0) await ask(configuration);
  await ask(configuration);
  assert.equal((await wrong).status, 404);
  const [call] = sandbox.state.observations.unknownCalls;
  assert.deepEqual([call?.path, call?.query], ['/api/v1/uzers/self', { 'page[limit]': '10' }]);
});

test('a stopped server keeps no process alive, whatever it still owes', async () => {
  // Node lists here only what keeps the process running, so a timer without a reference isn't
  // counted. The shared server is still listening, which is why the test compares with an earlier
  // count and not with zero.
  const countKept = () => process.getActiveResourcesInfo().filter((name) => /^(TCPServer|Timeout)/.test(name)).length;
  const before = countKept();
  const other = await startSandbox({ port: 0, webOrigins: [] });
  other.state.faults = [{ path: configuration, delayMs: 60_000 }];
  // The rejection is awaited from the start, as one that comes during the stop would otherwise
  // count as unhandled.
  const owed = assert.rejects(fetch(other.origin + configuration));
  while (other.state.faults.length > 0) await new Promise(setImmediate);
  // Stopping twice at once must work, and the call still waiting for its minute must fail right
  // away.
  await Promise.all([other.stop(), other.stop(), owed]);
  assert.equal(countKept(), before);
});
