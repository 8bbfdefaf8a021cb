/*
 * Starts the app against a server in various conditions and checks what it shows, stores and
 * calls. Each test sets the server up through the sandbox's control paths before it opens a phone,
 * since the app asks for experiments and configuration as it starts. The sandbox is shared, so it
 * is reset after every test.
 */
import assert from 'node:assert/strict';
import { afterEach, test } from 'node:test';
import { startJourney } from './lib/openApp.ts';

const journey = startJourney();

/** Brings something about on the server. */
const order = async (method: string, path: string, body: unknown = {}) => {
  const headers = { 'Content-Type': 'application/json' };
  const url = `${journey.app.sandbox.origin}/__control${path}`;
  const { ok } = await fetch(url, { method, headers, body: JSON.stringify(body) });
  // A refused order fails the test here, rather than leaving it to run against a server in its
  // usual state.
  assert.ok(ok, `${method} ${path} was refused`);
};

const calledPaths = () => journey.app.sandbox.state.observations.calls.map(({ path }) => path);

// Otherwise a fault or setting would last into the next test: the old app's minimum version, say,
// would block the app during maintenance too.
afterEach(() => order('POST', '/reset'));

test('a first start settles country, experiments and configuration, and shows the page for guests', async () => {
  const { page } = await journey.openPhone();
  await page.getByRole('button', { name: 'Accedi' }).waitFor();
  // The whole list is compared, so a further call at the start, or another order of these two,
  // fails the test.
  assert.deepEqual(calledPaths(), ['/bucket/experiments.json', '/api/v1/configs/mobile-native']);
  const stored = await page.evaluate(() => JSON.parse(localStorage.getItem('local-storage-db') ?? '{}').generic);
  assert.equal(stored.country, 'IT');
  assert.equal(stored.mobileAppConfig.app.minSupportedVersion, '3.30.0');
});

test('an answer that makes no sense is reported, and the app starts without it', async () => {
  // Status 200 makes the call itself succeed; only the reading of its body can fail.
  await order('POST', '/faults', { path: '/bucket/experiments.json', status: 200, body: 'nonsense' });
  const { page } = await journey.openPhone();
  await page.getByRole('button', { name: 'Accedi' }).waitFor();
  await page.waitForLoadState('networkidle');
  const reports = JSON.stringify(journey.app.sandbox.state.observations.crashReports);
  assert.match(reports, /"level":"warning","fingerprint":\["experiments"\]/);
});

test('without the servers the app says that it has failed', async () => {
  // The fault covers all paths and lasts for 1000 calls, so that repeated attempts fail as well.
  await order('POST', '/faults', { path: '*', times: 1000, drop: true });
  const { page } = await journey.openPhone();
  await page.getByText('Ops! Si è verificato un errore.').waitFor();
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
});

test('an app that is too old leads to its successor in the store', async () => {
  // One minor version above the app's own 3.30.0 is enough to make it too old.
  await order('PATCH', '/settings', { minSupportedVersion: '3.31.0' });
  const { page } = await journey.openPhone();
  await page.getByText('Questa versione non è più supportata.').waitFor();
  const store = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Aggiorna ora' }).click();
  assert.equal(new URL((await store).url()).pathname, '/app/android');
});

test('during maintenance nothing else is shown, and a replaced app leads to the new ones', async () => {
  await order('PATCH', '/experiments/maintenance-screen-it', { group: 'variant' });
  const { page } = await journey.openPhone();
  await page.getByRole('heading', { name: 'Torneremo presto' }).waitFor();
  // The experiments come before the configuration, so maintenance can stop the start between the
  // two.
  assert.ok(!calledPaths().includes('/api/v1/configs/mobile-native'));

  await order('PATCH', '/experiments/redirect-qv-native-app-users-to-zq-native-app-it', { group: 'variant' });
  await page.reload();
  await page.getByRole('link', { name: 'Sei un professionista?' }).waitFor();
});
