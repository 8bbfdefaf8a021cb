/*
 * Goes through the ways to log in: password, social account, link in an e-mail and a new password.
 * The login page opens as a popup, while its result, good or bad, shows in the app's own page.
 * Success is read from the app's storage and links are taken from the sandbox's e-mails. Phones
 * keep separate storage but share the sandbox, so what one does to a link holds for the next.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { startJourney } from './lib/openApp.ts';

const journey = startJourney();

const carla = 'carla@demo.example';

/** Opens the server's own login page, as everybody has to who wants to log in. */
async function openLoginPage(page: Page): Promise<Page> {
  // Listening starts before the click, or a popup that opens quickly would be missed.
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Accedi' }).click();
  return popup;
}

async function enterPassword(popup: Page, password: string): Promise<void> {
  await popup.getByLabel('E-mail').fill(carla);
  await popup.getByLabel('Password').fill(password);
  // Names match in part unless told otherwise, so "Accedi" alone would also find a button with a
  // longer label.
  await popup.getByRole('button', { name: 'Accedi', exact: true }).click();
}

/** Waits until the app knows that account as its user. */
async function waitForSession(page: Page, email: string): Promise<void> {
  // The stored id is compared as text, so a user with the number 7 has to appear there as "7". An
  // address that the sandbox doesn't know ends in a timeout, as no stored id equals "undefined".
  const user = journey.app.sandbox.state.users.find((candidate) => candidate.email === email);
  await page.waitForFunction((id) => {
    const stored = JSON.parse(localStorage.getItem('local-storage-db') ?? '{}');
    return stored.generic?.userId === id;
  }, String(user?.id));
}

/** The path of the link in the latest e-mail. */
function readMailedLink(kind: 'magic-link' | 'reset-password'): string {
  // Only the newest e-mail of this kind counts, since earlier tests may have left others.
  const mail = journey.app.sandbox.state.observations.mails.findLast((candidate) => candidate.kind === kind);
  assert.equal(mail?.to, carla);
  const { pathname, search } = new URL(mail?.link ?? '');
  // openPhone() puts the slash after the origin itself: "/a/b?c=1" becomes "a/b?c=1".
  return pathname.slice(1) + search;
}

test('somebody logs in with a password, at the second try', async () => {
  const { page } = await journey.openPhone();
  await page.getByText('Accedi').first().click();
  await page.getByRole('heading', { name: 'Bentornato' }).waitFor();
  await enterPassword(await openLoginPage(page), 'wrong');
  await page.getByText("L'email o la password risultano errate. Riprova.").waitFor();
  await enterPassword(await openLoginPage(page), 'secret');
  await waitForSession(page, carla);
});

test('an account of a social network opens the app, if it belongs to somebody here', async () => {
  const { page } = await journey.openPhone();
  await page.getByText('Accedi').first().click();
  // The first account is refused with a message in the app, and the same page then has to let the
  // second one in.
  for (const account of ['sofia@demo.example', 'marco@demo.example']) {
    const popup = await openLoginPage(page);
    await popup.getByRole('link', { name: 'Continua con Google' }).click();
    await popup.getByRole('button', { name: account }).click();
    if (account.startsWith('sofia')) {
      await page.getByText('Nessun account risulta associato al profilo Google.').waitFor();
    }
  }
  await waitForSession(page, 'marco@demo.example');
});

test('a link in an e-mail logs in without a password, once', async () => {
  const { page } = await journey.openPhone({ path: 'authentication/magic-link' });
  await page.getByLabel('Email').fill(carla);
  await page.getByRole('button', { name: 'Invia la mail' }).click();
  await page.getByRole('heading', { name: 'Email inviata' }).waitFor();
  await page.getByText(carla).waitFor();

  const link = readMailedLink('magic-link');
  const { page: reader } = await journey.openPhone({ path: link });
  await waitForSession(reader, carla);
  // A third phone has no session of its own, so only the used link could let it in.
  const { page: thief } = await journey.openPhone({ path: link });
  await thief.getByText("L'email o la password risultano errate. Riprova.").waitFor();
});

test('somebody who has forgotten the password sets a new one', async () => {
  const { page } = await journey.openPhone({ path: 'authentication/forgot-password' });
  await page.getByLabel('Email').fill(carla);
  await page.getByRole('button', { name: 'Recupera password' }).click();
  await page.getByRole('heading', { name: 'Email inviata' }).waitFor();

  const link = readMailedLink('reset-password');
  const { page: reader } = await journey.openPhone({ path: link });
  // Nine characters are enough, but the spaces break the rule; "renewed" keeps both parts of it.
  await reader.getByLabel('Nuova password').fill('a new one');
  await reader.getByText('La password deve contenere almeno 3 caratteri, senza spazi').waitFor();
  await reader.getByLabel('Nuova password').fill('renewed');
  await reader.getByRole('button', { name: 'Salva password' }).click();
  await waitForSession(reader, carla);

  // The used link still opens the form. It is refused only on saving, and the app then offers to
  // send a new one.
  const { page: late } = await journey.openPhone({ path: link });
  await late.getByLabel('Nuova password').fill('again');
  await late.getByRole('button', { name: 'Salva password' }).click();
  await late.getByText('Il link per il reset della password non è più valido.').waitFor();
  await late.getByRole('heading', { name: 'Recupera password' }).waitFor();
});
