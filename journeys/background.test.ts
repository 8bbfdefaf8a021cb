/*
 * Lets minutes pass on a fake clock in one phone and looks at the calls that reach the sandbox.
 * The same page goes from guest to merchant and back to guest. The sandbox's list of calls grows
 * throughout, so a count of beats is a total and the steps have to stay in this order.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { logIn } from './lib/logIn.ts';
import { startJourney } from './lib/openApp.ts';

const journey = startJourney();

test('a merchant is online and hears of unread things until the logout; a guest costs the servers nothing', async () => {
  const { page, context } = await journey.openPhone();
  // The app has already loaded once; only after the reload do its timers run on the fake clock.
  await context.clock.install();
  await page.reload();

  const { calls } = journey.app.sandbox.state.observations;
  /** What the app asks for by itself in the next minutes. */
  const callsIn = async (minutes: number) => {
    await page.waitForLoadState('networkidle');
    const before = calls.length;
    await context.clock.runFor(minutes * 60_000);
    await page.waitForTimeout(500);
    return calls.slice(before).map(({ path }) => path);
  };
  const beats = () => calls.filter(({ path, status }) => path === '/api/v1/presence/heartbeat' && status < 300).length;

  await page.getByRole('button', { name: 'Accedi' }).waitFor();
  assert.deepEqual(await callsIn(11), []);

  await logIn(page, 'marco@demo.example');
  await page.getByText('come professionista').waitFor();
  await page.waitForLoadState('networkidle');
  assert.equal(beats(), 1);
  assert.ok(calls.some(({ path, status }) => path === '/api/v1/users/self/counters' && status === 200));
  // Two beats in eleven minutes fit one every five: at 5 and 10.
  assert.deepEqual(await callsIn(11), ['/api/v1/presence/heartbeat', '/api/v1/presence/heartbeat']);

  await page.getByRole('button', { name: 'Esci' }).click();
  await page.getByRole('button', { name: 'Accedi' }).waitFor();
  assert.deepEqual(await callsIn(11), []);
});
