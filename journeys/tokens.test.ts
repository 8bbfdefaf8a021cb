/*
 * Checks how long a login lasts and that its secrets stay inside the app. Both tests set the
 * lifetime of access tokens directly in the sandbox's state, which they share and which is not
 * reset between them. Phones that are opened side by side have separate storage and so hold
 * separate logins of one account.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { logIn } from './lib/logIn.ts';
import { startJourney } from './lib/openApp.ts';

const journey = startJourney();

const carla = 'carla@demo.example';

test('a login outlives its token and ends on every phone when it is revoked', async () => {
  const { state, origin } = journey.app.sandbox;
  state.settings.accessTokenSeconds = 4;
  const phones = await Promise.all([journey.openPhone(), journey.openPhone()]);
  for (const { page } of phones) await logIn(page, carla);
  for (const { page } of phones) await page.getByRole('heading', { name: 'Ciao Carla' }).waitFor();

  // One second more than the token lives, so the reload has to manage without it.
  await phones[0].page.waitForTimeout(5_000);
  for (const { page } of phones) {
    await page.reload();
    await page.getByRole('heading', { name: 'Ciao Carla' }).waitFor();
  }

  const user = state.users.find(({ email }) => email === carla);
  await fetch(`${origin}/__control/users/${user?.id}/revoke`, { method: 'POST' });
  for (const { page } of phones) {
    await page.reload();
    await page.getByRole('heading', { name: 'Trova il professionista giusto' }).waitFor();
  }
});

test('no token or code leaves the app in events, reports or its log', async () => {
  const { state } = journey.app.sandbox;
  // Set again, because the four seconds of the test above would still apply.
  state.settings.accessTokenSeconds = 3600;
  const { page } = await journey.openPhone();
  const log: string[] = [];
  // Listens before the login, so that messages written during it are searched too.
  page.on('console', (message) => log.push(message.text()));
  await logIn(page, carla);
  await page.getByRole('heading', { name: 'Ciao Carla' }).waitFor();

  // An answer without sense makes the app report the call that it belongs to.
  state.faults.push({ path: '/api/v1/aggregate/global/users/self', body: { id: 'no id' } });
  await page.reload();
  await page.waitForLoadState('networkidle');
  const { events, crashReports } = state.observations;
  // Without a report the search below would pass without having looked at one; the same goes for
  // an empty list of secrets.
  assert.notEqual(crashReports.length, 0);

  const told = JSON.stringify({ crashReports, events, log });
  const secrets = [
    ...state.grants.flatMap(({ accessToken, refreshToken }) => [accessToken, refreshToken]),
    ...state.authorizationCodes.map(({ code }) => code),
  ];
  assert.notEqual(secrets.length, 0);
  assert.deepEqual(
    secrets.filter((secret) => told.includes(secret)),
    [],
  );
});
