import type { Page } from 'playwright-core';

/** From the app's login page through the server's own one to the account with this e-mail address. */
export async function passLoginPage(page: Page, email: string): Promise<void> {
  await page.getByRole('heading', { name: 'Bentornato' }).waitFor();
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Accedi' }).click();
  await (await popup).getByRole('button', { name: email }).click();
}

/** The same, from the page for guests. */
export async function logIn(page: Page, email: string): Promise<void> {
  await page.getByRole('button', { name: 'Accedi' }).click();
  await passLoginPage(page, email);
}
