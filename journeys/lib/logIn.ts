import type { Page } from 'playwright-core';

/** From the guest's page through the server's own login page to the account with this e-mail address. */
export async function logIn(page: Page, email: string): Promise<void> {
  await page.getByRole('button', { name: 'Accedi' }).click();
  await page.getByRole('heading', { name: 'Bentornato' }).waitFor();
  const popup = page.waitForEvent('popup');
  await page.getByRole('button', { name: 'Accedi' }).click();
  await (await popup).getByRole('button', { name: email }).click();
}
