/*
 * Follows a session through login, restart, logout and a change of country, by looking at the
 * app's store and at what it keeps in the browser. A hook set before the app's scripts run leaves
 * the store at window.store, where later steps read it or dispatch to it. Pages therefore have to
 * come from the openPhone() of these tests; one from the journey itself has no such store.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { logIn } from './lib/logIn.ts';
import { startJourney } from './lib/openApp.ts';

/** In development the app shows its store to a tool that asks for it: these journeys look into it. */
const journey = startJourney({ settings: { environmentName: 'development' } });

type Store = { dispatch: (action: object) => void; getState: () => object };
type Window = { __REDUX_DEVTOOLS_EXTENSION__?: unknown; store?: Store };

async function openPhone(): Promise<Page> {
  const { page } = await journey.openPhone();
  // The app takes this for the developer tool and lets it wrap createStore(). The wrapper passes
  // the arguments on unchanged and only keeps the result.
  await page.addInitScript(() => {
    const window = globalThis as Window;
    window.__REDUX_DEVTOOLS_EXTENSION__ = () => (createStore: (...args: unknown[]) => Store) => {
      return (...args: unknown[]) => {
        window.store = createStore(...args);
        return window.store;
      };
    };
  });
  // The script applies from the next load on, and the journey has already loaded the app once.
  await page.reload();
  return page;
}

/** All that the app holds and has stored, but for what changes by itself and says nothing of a user. */
async function readMemory(page: Page): Promise<unknown> {
  const memory = await page.evaluate(() => {
    const stored = JSON.parse(localStorage.getItem('local-storage-db') ?? '{}');
    const changing = ['actions', 'authentication-version', 'createdAt', 'endedSessions'];
    const everything = { session: { ...sessionStorage }, state: (globalThis as Window).store?.getState(), stored };
    // Returning undefined drops a key at any depth: {"a":1,"createdAt":5} becomes {"a":1}. A new
    // value that changes by itself belongs in the list above, or the comparison after the logout
    // fails.
    return JSON.stringify(everything, (name, value) => (changing.includes(name) ? undefined : value));
  });
  return JSON.parse(memory);
}

test('a customer logs in, stays logged in after a restart, and leaves nothing behind', async () => {
  const page = await openPhone();
  await page.getByRole('button', { name: 'Accedi' }).waitFor();
  // The fresh configuration may still be on its way.
  await page.waitForLoadState('networkidle');
  const before = await readMemory(page);
  await logIn(page, 'carla@demo.example');
  await page.getByRole('heading', { name: 'Ciao Carla' }).waitFor();
  await page.getByText('come cliente').waitFor();

  // The configuration of last time is enough to begin with.
  journey.app.sandbox.state.faults.push({ path: '/api/v1/configs/mobile-native', delayMs: 20_000 });
  // The answer is held back for 20 seconds and a wait gives up after 15, so the heading can't come
  // from a fresh configuration.
  await page.reload();
  await page.getByRole('heading', { name: 'Ciao Carla' }).waitFor();

  await page.getByRole('button', { name: 'Esci' }).click();
  await page.getByRole('heading', { name: 'Trova il professionista giusto' }).waitFor();
  // Compares with the guest's state from before the login, so anything the session adds and the
  // logout leaves fails here.
  assert.deepEqual(await readMemory(page), before);

  await page.reload();
  await page.getByRole('heading', { name: 'Trova il professionista giusto' }).waitFor();
});

test('a merchant comes to the merchant’s pages', async () => {
  const page = await openPhone();
  await logIn(page, 'marco@demo.example');
  await page.getByText('come professionista').waitFor();
});

test('another country starts the app anew', async () => {
  const page = await openPhone();
  await page.getByRole('button', { name: 'Accedi' }).waitFor();
  await page.evaluate(() => (globalThis as Window).store?.dispatch({ type: 'intl:COUNTRY_CHANGED', payload: 'ES' }));
  // The button has to vanish first, as a sign that the app has reacted; only then is the storage
  // read.
  await page.getByRole('button', { name: 'Accedi' }).waitFor({ state: 'detached' });
  const stored = await page.evaluate(() => JSON.parse(localStorage.getItem('local-storage-db') ?? '{}').generic);
  assert.equal(stored.country, 'ES');
});
