/*
 * Checks toasts from the operations to the screen, with faked time. The first tests dispatch to a
 * fresh store, read the toasts back through `toastsSelector` and move the clock to just before and
 * then onto a timeout. The last ones draw `Toasts` over such a store at two window widths, close
 * one toast by hand and let the other expire.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore } from '../../model/createStore';
import { setSize } from '../../model/slices/layout';
import { StoreProvider } from '../../model/storeBindings';
import { Toasts } from './Toasts';
import * as operations from './toastOperations';

const { addAlertToast, addInfoToast, addSuccessToast, addWarningToast, toastsSelector } = operations;

// `addToast` starts its countdown with `setTimeout` once the toast is stored, so the clock has to
// be faked before a test dispatches anything.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const createTestStore = () => createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
const message = 'global.actions.close';

// A `timeout` of 0 counts as not given, hence the 15000 of the warning. `isClosable: false` gives
// way when the toast doesn't expire.
test.each([
  ['an alert', addAlertToast({ message }), { expire: false, isClosable: true, timeout: 5000 }],
  ['an alert that goes', addAlertToast({ message, expire: true }), { isClosable: false, timeout: 5000 }],
  ['an information', addInfoToast({ message }), { expire: true, isClosable: false, timeout: 10000 }],
  ['an information that stays', addInfoToast({ message, expire: false, isClosable: false }), { isClosable: true }],
  ['a success', addSuccessToast({ message, isClosable: true }), { isClosable: true, timeout: 10000 }],
  ['a warning', addWarningToast({ message, timeout: 0 }), { isClosable: false, timeout: 15000 }],
])('%s goes by itself or can be closed', async (_name, toast, expected) => {
  const { dispatch, getState } = createTestStore();
  const shown = () => toastsSelector()(getState()).valueSeq().toJS();
  const { payload } = await dispatch(toast);
  expect(shown()).toMatchObject([{ ...expected, message }]);
  jest.advanceTimersByTime(payload.timeout - 1);
  expect(shown()).toHaveLength(1);
  jest.advanceTimersByTime(1);
  expect(shown()).toHaveLength(payload.expire ? 0 : 1);
});

test('a toast that takes the id of an earlier one has its full time', async () => {
  const { dispatch, getState } = createTestStore();
  await dispatch(addInfoToast({ id: 'saved', message }));
  jest.advanceTimersByTime(9000);
  await dispatch(addInfoToast({ id: 'saved', message }));
  // The clock is now at 18000. The first toast's timer, due at 10000, has found another toast
  // under the id and left it alone; the second is due at 19000.
  jest.advanceTimersByTime(9000);
  expect(toastsSelector()(getState()).size).toBe(1);
  jest.advanceTimersByTime(1000);
  expect(toastsSelector()(getState()).size).toBe(0);
});

test.each([
  [639, 2],
  [640, 1],
])('how many toasts can be closed on a window %i wide', async (windowWidth, closable) => {
  const store = createTestStore();
  await store.dispatch(setSize({ screenHeight: 800, screenWidth: windowWidth, windowHeight: 800, windowWidth }));
  await store.dispatch(addSuccessToast({ message: 'global.errors.cannotOpenURL', replacements: { href: 'tel:1' } }));
  await store.dispatch(addAlertToast({ message: 'global.generic.youAreOffline' }));
  await render(
    <StoreProvider store={store}>
      <IntlProvider>
        <Toasts />
      </IntlProvider>
    </StoreProvider>,
  );
  // The alert was added last and has the last button. On the narrower window the success toast has
  // a button too, which makes two.
  const [last, ...others] = screen.getAllByRole('button', { name: 'Chiudi' }).reverse();
  expect(others).toHaveLength(closable - 1);
  if (last) await userEvent.setup({ advanceTimers: jest.advanceTimersByTime }).press(last);
  expect(screen.queryByText('Sei offline')).toBeNull();
  expect(screen.getByText(/link: tel:1/)).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(10000));
  expect(screen.queryByText(/link: tel:1/)).toBeNull();
});
