/*
 * Checks how a flavoured button styles its label and what loading does to presses, colours and the
 * label. `show` draws a button within the store and translations that it needs, and `label` finds
 * its text again after each drawing.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { colors } from '../theme/colors';
import { TranslatedBody } from '../typography/translatedTexts';
import { DefaultButton, PrimaryButton } from './buttons';

/**
 * With this configuration, `global.actions.close` is shown as `Chiudi`, the text that the queries
 * look for.
 */
const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });

/**
 * `testID` ends up on the coloured box inside the pressable, so `box` is where background and
 * border can be checked.
 */
const show = (Button: typeof PrimaryButton, props: Partial<Parameters<typeof PrimaryButton>[0]> = {}) =>
  render(
    <StoreProvider store={store}>
      <IntlProvider>
        <Button testID="box" {...props}>
          {props.children ?? <TranslatedBody translationId="global.actions.close" />}
        </Button>
      </IntlProvider>
    </StoreProvider>,
  );

const label = () => screen.getByText('Chiudi', { includeHiddenElements: true });

test('a kind of button says how its label is drawn, and the label may say otherwise', async () => {
  await show(PrimaryButton);
  expect(label()).toHaveStyle({ color: colors.white, fontFamily: 'lato-bold' });
  await show(DefaultButton);
  expect(label()).toHaveStyle({ color: colors.blue600, fontFamily: 'lato-regular' });
  // The label sets its colour but not its weight: the red replaces the flavour's white, and the
  // bold remains.
  await show(PrimaryButton, { children: <TranslatedBody color="red" translationId="global.actions.close" /> });
  expect(label()).toHaveStyle({ color: 'red', fontFamily: 'lato-bold' });
});

test('a loading button can’t be pressed and hides its label, which keeps its place', async () => {
  const onClick = jest.fn();
  await show(PrimaryButton, { loading: true, onClick });
  await userEvent.press(screen.getByRole('button'));
  expect(onClick).not.toHaveBeenCalled();
  // Loading uses the same shades as disabled: `lightBlue300` is the primary flavour's disabled
  // background.
  expect(screen.getByTestId('box')).toHaveStyle({ backgroundColor: colors.lightBlue300, borderWidth: 2 });
  expect(label()).toHaveStyle({ opacity: 0 });
  // The counterpart: the same press without `loading` does arrive, so the missing call above is
  // due to the loading state.
  await show(PrimaryButton, { onClick });
  await userEvent.press(screen.getByRole('button', { name: 'Chiudi' }));
  expect(onClick).toHaveBeenCalledTimes(1);
});
