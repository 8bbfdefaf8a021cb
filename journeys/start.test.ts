import { test } from 'node:test';
import { startJourney } from './lib/openApp.ts';

const journey = startJourney();

test('the app shows its first page', async () => {
  const { page } = await journey.openPhone();
  await page.getByRole('heading', { name: 'Tarvelino' }).waitFor();
});
