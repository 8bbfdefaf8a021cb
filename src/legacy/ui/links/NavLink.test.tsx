/*
 * Presses a `NavLink` and compares the three traces it can leave: entries in the history,
 * addresses opened on the device and toasts in the store. `press` builds a new history and store
 * each time, so those two start afresh even within one test.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { links, linksFake } from '@/device/links/fake';
import { createHistory } from '@/services/router/createHistory';
import { Router } from '@/services/router/router';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { toastsSelector } from '../toasts/toastOperations';
import { Body } from '../typography/texts';
import { NavLink } from './NavLink';

const press = async (props: Omit<Parameters<typeof NavLink>[0], 'children'>) => {
  const history = createHistory({ initialEntries: ['/start'] });
  const store = createStore({ appName: 'Test' });
  await render(
    <StoreProvider store={store}>
      <Router history={history}>
        <NavLink {...props}>
          <Body>{props.to}</Body>
        </NavLink>
      </Router>
    </StoreProvider>,
  );
  await userEvent.press(screen.getByRole('link'));
  // `press` doesn't clear the calls of `links.open`, so what an earlier press in the same test
  // opened would be listed again.
  return {
    entries: history.entries.map(({ pathname }) => pathname),
    opened: links.open.mock.calls.map(([url]) => url),
    toasts: toastsSelector()(store.getState()).valueSeq().toJS(),
  };
};

const start = { entries: ['/start'], opened: [], toasts: [] };

// `onClick` isn't handed on to links within the app. A push adds `/next` after `/start`; with
// `replace` it takes its place.
test('within the app a link never calls back', async () => {
  const onClick = jest.fn();
  expect(await press({ onClick, to: '/next' })).toEqual({ ...start, entries: ['/start', '/next'] });
  expect(await press({ isInsideTypography: true, replace: true, to: '/next' })).toEqual({
    ...start,
    entries: ['/next'],
  });
  expect(onClick).not.toHaveBeenCalled();
});

// The two forms are blocked differently: a text gets no `onPress` at all, while the touchable is
// told that it is disabled.
test.each([true, false])('a disabled link does nothing (in a text: %s)', async (isInsideTypography) => {
  expect(await press({ disabled: true, isInsideTypography, to: '/next' })).toEqual(start);
  expect(await press({ disabled: true, external: true, isInsideTypography, to: 'tel:1' })).toEqual(start);
});

test('outside of the app a link opens its address, or only calls back', async () => {
  const onClick = jest.fn();
  expect(await press({ external: true, onClick, to: '' })).toEqual(start);
  // One call with no arguments: the press event is not passed on to the caller.
  expect(onClick.mock.calls).toEqual([[]]);
  expect(await press({ external: true, to: 'tel:1' })).toEqual({ ...start, opened: ['tel:1'] });
});

test('an address that nothing opens is named in a toast; a failure stays unseen', async () => {
  linksFake.answered = () => false;
  const { opened, toasts } = await press({ external: true, to: 'tel:1' });
  expect(opened).toEqual([]);
  // Matches only the fields named here, so a toast may carry more.
  expect(toasts).toMatchObject([
    { message: 'global.errors.cannotOpenURL', replacements: { href: 'tel:1' }, type: 'ALERT' },
  ]);
  // Here the question itself fails instead of being answered with no, which ends in the empty
  // `catch`: neither an opened address nor a toast.
  links.canOpen.mockRejectedValueOnce(new Error('No answer'));
  expect(await press({ external: true, to: 'tel:1' })).toEqual(start);
});
