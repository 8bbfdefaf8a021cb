/*
 * Checks the text styles, partly as the plain objects that `baseTypographyStyle` builds and partly
 * as drawn elements. Translated texts are drawn through `show`, which puts them under an
 * `IntlProvider` and a store set to Italy, so that ids come out as Italian texts. `Body` on its
 * own is drawn without either.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { platform } from '@/device/platform/fake';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { colors } from '../theme/colors';
import { DisplayNameHoC } from './DisplayNameHoC';
import { Translation } from './Translation';
import { TranslationHoC } from './TranslationHoC';
import { baseTypographyStyle } from './TypographyBase';
import { Body } from './texts';
import { TranslatedBody } from './translatedTexts';
import { bodyTypographyStyles, headingTypographyStyles } from './typographyStyles';

const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });

const show = (element: ReactNode) =>
  render(
    <StoreProvider store={store}>
      <IntlProvider>{element}</IntlProvider>
    </StoreProvider>,
  );

// Together the rows fix the precedence: a colour name beats the flags, the flags count in their
// declared order (accent before alert), a flag beats a colour value, and `blue900` is left for
// when nothing is given.
test.each([
  [{}, colors.blue900],
  [{ colorName: 'blue300', alert: true } as const, colors.blue300],
  [{ colorName: 'gray3' } as const, 'rgb(64, 64, 64)'],
  [{ accent: true, alert: true }, colors.lightBlue900],
  [{ color: 'red', warning: true }, colors.yellow900],
  [{ color: 'red' }, 'red'],
])('the colour of %j', (look, color) => expect(baseTypographyStyle(look).color).toBe(color));

test('a text keeps the size of its style, whatever it is given', async () => {
  // `Body` spreads its own style after the props, so its 16 wins over the 20 given here.
  await render(<Body typographyFontSize={20}>{16}</Body>);
  expect(screen.getByText('16')).toHaveStyle({ fontFamily: 'lato-regular', fontSize: 16, lineHeight: 24 });
});

test('a bold text takes another font file; Android is asked for no weight', async () => {
  // This is a function so that the styles are built anew after the platform has changed below.
  const styles = () =>
    [bodyTypographyStyles, headingTypographyStyles].map((style) => baseTypographyStyle({ ...style, bold: true }));
  expect(styles()).toMatchObject([
    { fontFamily: 'lato-bold', fontWeight: 400 },
    { fontFamily: 'lato-black', fontWeight: 400 },
  ]);
  platform.os = 'ios';
  // `bold` lifts the body from 400 to 700. The heading already uses the `lato-black` file, so it
  // keeps its 900.
  expect(styles()).toMatchObject([{ fontWeight: 700 }, { fontWeight: 900 }]);
});

test.each([
  [{ translationId: 'global.errors.cannotOpenURL', translationValues: { href: 'tel:1' } }, /link: tel:1\./],
  [{ translationId: 'global.actions.close', translation: 'Pronto' }, 'Pronto'],
  [{ translationId: 'global.actions.close', uppercase: true }, 'CHIUDI'],
  [{ translationId: 'global.actions.close', lowercase: true, uppercase: true }, 'chiudi'],
])('translates %j', async (props, text) => {
  await show(<TranslatedBody {...props} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('without a text nothing is drawn, unless it is asked for', async () => {
  const Always = TranslationHoC({ alwaysRender: true })(({ translation }) => (
    <Body testID="always">{translation}</Body>
  ));
  await show(
    <>
      <TranslatedBody />
      <Translation id="" />
    </>,
  );
  expect(screen.toJSON()).toBeNull();
  // `Always` is handed an empty text and still draws its `Body`.
  await show(<Always />);
  expect(screen.getByTestId('always')).toBeOnTheScreen();
});

test('a component can’t be given an empty name', () => {
  expect(() => DisplayNameHoC('')(Body)).toThrow('displayName cannot be undefined');
});
