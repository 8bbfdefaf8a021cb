/*
 * Checks the star icons, the spoken label of an average, the choosing of a star and the text that
 * counts reviews. The limits are tried from both sides, so a changed comparison or rounding shows
 * up here.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { StarEmptyIcon, StarFullIcon, StarHalfIcon } from '../../svg/icons';
import { MerchantReviews } from './MerchantReviews';
import { iconFor, Rating } from './Rating';

// A quarter still gives an empty star and three quarters still a half one; the next icon begins
// just above each limit. A share below zero is empty, and one above 1 is full.
test.each([
  [-1, StarEmptyIcon],
  [0.25, StarEmptyIcon],
  [0.3, StarHalfIcon],
  [0.75, StarHalfIcon],
  [0.76, StarFullIcon],
  [3, StarFullIcon],
])('a star whose share is %f', (share, icon) => {
  // Icons are compared by identity, so nothing has to be drawn.
  expect(iconFor(share)).toBe(icon);
});

// The label goes to the nearest half and a tie goes up: 3.74 is read as 3.5, but 3.75 as 4.
test.each([
  [3.74, '3.5/5'],
  [3.75, '4/5'],
  [4.2, '4/5'],
  [4.25, '4.5/5'],
])('an average of %f is read as %s', async (average, label) => {
  await render(<Rating initialRate={average} readonly />);
  expect(screen.getByRole('img', { name: label })).toBeOnTheScreen();
});

test('a rating takes the star that is pressed, and then what its parent says', async () => {
  const onClick = jest.fn();
  const store = createStore({ appName: 'Test' });
  const wrapper = ({ children }: React.PropsWithChildren) => <StoreProvider store={store}>{children}</StoreProvider>;
  await render(<Rating onClick={onClick} />, { wrapper });
  await userEvent.press(screen.getByRole('radio', { name: '3/5' }));
  expect(onClick).toHaveBeenCalledWith(3);
  // `getByRole` throws on several matches, so this also proves that no second star is checked.
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('3/5');
  await screen.rerender(<Rating initialRate={1} onClick={onClick} />);
  expect(screen.getByRole('radio', { checked: true })).toHaveAccessibleName('1/5');
});

// A count of zero and a missing one both draw nothing, unless `showEvenIfZero` is set.
test.each([
  [{ count: 0 }, null],
  [{}, null],
  [{ count: 0, showEvenIfZero: true }, '0 recensioni'],
  [{ count: 1 }, '1 recensione'],
  [{ count: 12 }, '12 recensioni'],
  [{ count: 12, extended: false }, '(12)'],
])('the reviews of %j', async (props, text) => {
  const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
  await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <MerchantReviews average={4} {...props} />
      </IntlProvider>
    </StoreProvider>,
  );
  if (text) expect(screen.getByText(text)).toBeOnTheScreen();
  else expect(screen.toJSON()).toBeNull();
});
