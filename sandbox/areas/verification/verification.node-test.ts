/*
 * Checks the form validations and both kinds of phone verification over HTTP. The tests share one
 * sandbox and change it: a number gets verified, an experiment is switched and the clock is moved
 * forward. Within a test the order of calls therefore counts, above all in the steps before a
 * right code or before the end of a wait.
 */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import { type Sandbox, startSandbox } from '../../server.ts';
import { sendCall } from '../../testing/sendCall.ts';

let sandbox: Sandbox;
before(async () => {
  sandbox = await startSandbox({ port: 0, webOrigins: [] });
});
after(() => sandbox.stop());

const send = (call: string, account?: string, body?: unknown, headers?: Record<string, string>) =>
  sendCall(sandbox.origin, call, account, { body, headers });

test('a validation always answers, and what it says depends on the value', async () => {
  const cases: [kind: string, value: string, verdict: object][] = [
    ['phone-number phoneNumber', '02 1234567', { status: 'ok', type: 'FIXED_LINE' }],
    ['phone-number phoneNumber', '+39 800 123456', { status: 'ok', type: 'FIXED_LINE' }],
    ['phone-number phoneNumber', '3470000111', { status: 'ok', type: 'UNKNOWN' }],
    ['phone-number phoneNumber', '3470000000', { status: 'invalid', type: 'MOBILE' }],
    ['email-address emailAddress', 'anna@invalid.example', { status: 'invalid' }],
    ['tax-code taxCode', 'XNTMRT90D45F205B', { status: 'invalid' }],
    ['vat-code vatCode', 'D7643520567', { status: 'ok' }],
  ];
  for (const [kind, value, verdict] of cases) {
    // The first word is the end of the path and the second the member of the body, so 'tax-code
    // taxCode' posts { taxCode: value } to /api/v1/validate/tax-code.
    const [path, member = ''] = kind.split(' ');
    const answer = await send(`POST /api/v1/validate/${path}`, undefined, { [member]: value });
    assert.deepEqual([answer.status, answer.json], [200, verdict], value);
  }
});

test('the right code verifies a customer’s number and sends its requests on', async () => {
  // %20 is a space, so this also checks that a number is found however it is spaced.
  const path = '/api/v1/users/self/phone-numbers/333%209876543';
  const older = { 'X-Tarvelino-Application-Version': 'v3.30.0' };
  const verify = async (verificationCode: string, headers = {}) =>
    (await send(`PATCH ${path}`, 'carla', { verificationCode }, headers)).status;
  // The filter runs once and holds the live requests, so their new status can be seen at the end.
  const waiting = sandbox.state.requests.filter(({ phoneNumber }) => phoneNumber === '3339876543');
  // Without a new request among them, the last check would pass with nothing sent on.
  assert.ok(waiting.some(({ status }) => status === 'NEW'));

  // Each page knows a wrong code by another status.
  assert.deepEqual([await verify('9999'), await verify('9999', older)], [403, 422]);
  // One of the two experiments in control is enough to bring the newer client back to 422.
  await send('PATCH /__control/experiments/pmi-request-creation-dynamic-otp-phase-1-static-rules', undefined, {
    group: 'control',
  });
  assert.equal(await verify('9999'), 422);
  assert.equal(await verify('1234'), 204);
  assert.ok(waiting.every(({ status }) => status !== 'NEW'));
});

test('a landline is verified a while after the app first asked for it', async () => {
  const read = async () => (await send('GET /api/v1/merchants/self/phone-number', 'lello')).json;
  // This first reading starts the wait, so it has to come before the clock is moved.
  const { verificationCode, verificationStatus } = await read();
  assert.deepEqual([verificationCode, verificationStatus], ['4821', 'PENDING']);
  // The offset is in milliseconds: 16 seconds pass for the sandbox without the test having to
  // wait.
  sandbox.state.clockOffset += 16_000;
  assert.equal((await read()).verificationStatus, 'VERIFIED');
});

test('a number in a path may hold anything', async () => {
  // None of these is a valid percent escape, and decodeURIComponent would throw on each. The
  // answer has to be an ordinary 404 for an unknown number, not a server error.
  for (const number of ['%', '+39%', '%E0%A4%A']) {
    const { status } = await send(`POST /api/v1/users/self/phone-numbers/${number}/verification-codes`, 'carla');
    assert.equal(status, 404, number);
  }
});
