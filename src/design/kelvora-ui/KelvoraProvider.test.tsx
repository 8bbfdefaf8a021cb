/*
 * Checks that texts change with the country, and which language a locale gets.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Button } from './Button';
import { KelvoraProvider } from './KelvoraProvider';
import { fetchTranslations, useLocalization, useTranslation } from './translations';

function Step() {
  const { changeCountry } = useLocalization();
  // The values fill the placeholders, so the table given below yields "2/5".
  const text = useTranslation({ id: 'stepper.text', values: { current: 2, total: 5 } });
  return (
    <Button kind="primary" onPress={() => changeCountry('FR')}>
      {text}
    </Button>
  );
}

test('texts follow the country, whatever table was given at first', async () => {
  await render(
    <KelvoraProvider country="IT" initialTranslations={{ 'stepper.text': '{current}/{total}' }}>
      <Step />
    </KelvoraProvider>,
  );
  // The press switches to France. The French text arrives later, hence the awaiting query after
  // it.
  await userEvent.press(screen.getByText('2/5'));
  expect(await screen.findByText('Étape 2 sur 5')).toBeOnTheScreen();
});

// The last row expects Italian for a locale in English.
test.each([
  ['de-CH', 'Anmelden'],
  ['fr-CH', 'Se connecter'],
  ['en-GB', 'Accedi'],
])('%s', async (locale, login) => {
  expect((await fetchTranslations(locale))['header.login']).toBe(login);
});
