/*
 * Opens the app through links of several kinds and checks on which page the user ends up. A link
 * comes either as the address that starts a phone or, through an event in the page, while the app
 * runs. The tests share one sandbox, whose e-mails supply the codes for autologin, but each opens
 * a phone with nothing stored.
 */
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { passLoginPage } from './lib/logIn.ts';
import { startJourney } from './lib/openApp.ts';

const journey = startJourney();

/** A link that arrives while the app runs. */
const receive = (page: Page, ...paths: string[]) =>
  page.evaluate(
    (urls) => {
      for (const url of urls) dispatchEvent(new CustomEvent('incoming-link', { detail: url }));
    },
    paths.map((path) => (path.startsWith('/') ? `${journey.app.sandbox.origin}${path}` : path)),
  );

/**
 * Asks the server for a login e-mail and cuts the code from the newest one to this address: a link
 * that ends in "/abc" gives "abc". Without such an e-mail the result is empty text.
 */
async function createAutologinCode(): Promise<string> {
  const email = 'carla@demo.example';
  await fetch(`${journey.app.sandbox.origin}/api/v1/users/magic-link`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ email }),
  });
  const { mails } = journey.app.sandbox.state.observations;
  return (
    mails
      .findLast(({ to }) => to === email)
      ?.link?.split('/')
      .at(-1) ?? ''
  );
}

test('a link leads a guest through the login to its target', async () => {
  const { page } = await journey.openPhone({ path: 'dashboard/customer/requests?status=active&sort=new' });
  await passLoginPage(page, 'carla@demo.example');
  await page.getByText('/dashboard/customer/requests?status=active&sort=new').waitFor();
  await page.getByRole('button', { name: 'Indietro' }).click();
  await page.getByRole('heading', { name: 'Ciao Carla' }).waitFor();
});

test('an autologin link logs in and opens its target', async () => {
  const path = `autologin/dashboard/customer/requests?altk=${await createAutologinCode()}`;
  const { page } = await journey.openPhone({ path });
  await page.getByText('/dashboard/customer/requests').waitFor();
});

test('no link does harm', async () => {
  const { page } = await journey.openPhone({ path: `autologin/?altk=${await createAutologinCode()}` });
  const home = page.getByRole('heading', { name: 'Ciao Carla' });
  await home.waitFor();
  // The third path ends in the middle of an escape, so decodeURIComponent() would throw on it. The
  // browser shortens the last one to "//evil.example", which reads as another host when taken for
  // a relative address.
  for (const path of ['nowhere(+)', '*', '%E0%A4%A', '..%2f..%2fetc', 'dashboard/../..//evil.example']) {
    await page.goto(`${journey.app.origin}/${path}`);
    await home.waitFor();
  }
  await receive(page, 'https://evil.example/dashboard/settings');
  // The heading is already there, so waiting for it at once would prove nothing; a wrong page gets
  // time to appear first.
  await page.waitForTimeout(500);
  await home.waitFor();
  await receive(page, '');
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
});

test('of two links in quick succession the last one decides', async () => {
  const { page } = await journey.openPhone({ path: `autologin/?altk=${await createAutologinCode()}` });
  await page.getByRole('heading', { name: 'Ciao Carla' }).waitFor();
  // Both events go out in one loop inside the page, with no pause between them.
  await receive(page, '/dashboard/customer/requests', '/dashboard/settings');
  await page.getByText('/dashboard/settings').waitFor();
  // The back key, which Escape plays, does nothing while the app is still covered.
  await page.getByRole('progressbar').waitFor({ state: 'detached' });
  await page.keyboard.press('Escape');
  await page.getByRole('heading', { name: 'Ciao Carla' }).waitFor();
});
