/*
 * Runs a small page inside the real providers, with HTTP faked, to check what they do together:
 * choosing the look, loading texts for the country and showing toasts. The page turns each of
 * these into text to find or press.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { http, httpFake } from '@/device/http/fake';
import { environment } from '@/services/configuration/configuration';
import { MemoryRouter } from '@/services/router/router';
import { useKelvoraToast } from '../toasts/useKelvoraToast';
import { useToolkitToast } from '../toasts/useToolkitToast';
import { AuthProvider } from './AuthProvider';
import { useAuthFeatureFlag } from './experiments';
import { useLocalization } from './localization';
import { PreloadProvider } from './PreloadProvider';
import { RootProviders } from './RootProviders';
import { Translation } from './translations';

const Page = () => {
  const isRebranded = useAuthFeatureFlag('beta-s-login-rebranding');
  const { changeCountry } = useLocalization();
  const values = { email: 'a@b.example' };
  const showClassic = useToolkitToast({ id: 'magicLink.requested.subtitle.first', type: 'success', values });
  const showRebranded = useKelvoraToast({ id: 'form.error.required', type: 'error' });
  return (
    <>
      <Text onPress={showClassic}>{isRebranded ? 'rebranded' : 'classic'}</Text>
      <Text onPress={showRebranded}>
        <Translation id="login.or" />
      </Text>
      <Text onPress={() => changeCountry('CH')}>CH</Text>
    </>
  );
};

const open = () =>
  render(
    <MemoryRouter>
      <AuthProvider country="IT">
        <PreloadProvider>
          <RootProviders>
            <Page />
          </RootProviders>
        </PreloadProvider>
      </AuthProvider>
    </MemoryRouter>,
  );

// The first test replaces a configuration property and the second the clock; both are put back
// here so that no test inherits them.
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

it('draws pages in the language of the country, also when the experiments are unknown', async () => {
  jest.replaceProperty(environment, 'development', false);
  // Although the experiment is set to 100 for its variant, a failed request leaves the page
  // classic instead of blank.
  httpFake.answer = () => ({ status: 500 });
  await open();
  expect(await screen.findByText('classic')).toBeTruthy();
  expect(screen.getByText('oppure')).toBeTruthy();
  await userEvent.press(screen.getByText('CH'));
  expect(await screen.findByText('oder')).toBeTruthy();
  // One request in all: a change of country loads other texts but doesn't ask for the experiments
  // again.
  expect(http.send).toHaveBeenCalledTimes(1);
});

it('shows the toasts of both looks, each for its time', async () => {
  jest.useFakeTimers();
  await open();
  // User events wait between steps; on a fake clock they would hang unless they advance it
  // themselves.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTimeAsync });
  await user.press(await screen.findByText('rebranded'));
  await user.press(screen.getByText('oppure'));
  expect(screen.getByText(/inviato a a@b.example/)).toBeTruthy();
  expect(screen.getByText('Campo obbligatorio')).toBeTruthy();
  // Both toasts are open before this step. After 5.1 seconds the rebranded one is gone and the
  // classic one remains; 5 seconds later, at about 10.1, that one has gone too.
  await act(() => jest.advanceTimersByTimeAsync(5_100));
  expect(screen.queryByText('Campo obbligatorio')).toBeNull();
  expect(screen.getByText(/inviato a a@b.example/)).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(5_000));
  expect(screen.queryByText(/inviato a a@b.example/)).toBeNull();
});
