/*
 * Presses real buttons inside a store and a router and checks what a tap leads to: a callback, a
 * new history entry, an opened address or a tracked event. `press` renders a control, taps it and
 * returns those effects as plain data, while `tracked` reads the events from the mocked tracker.
 * The mock outlives a single press, so `tracked` has to be read before the next one.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { links, linksFake } from '@/device/links/fake';
import { noop } from '@/services/primitives/noop';
import { createHistory } from '@/services/router/createHistory';
import { Router } from '@/services/router/router';
import { track } from '@/services/tracking/tracker';
import { createStore } from '../../model/createStore';
import { StoreProvider } from '../../model/storeBindings';
import { Button, ButtonWithRouter, DumbButton } from '../touchables/touchables';
import { removeTrailingSlash } from './addresses';

// Only `track` is replaced; the module's other exports stay real for the code that imports them.
jest.mock('@/services/tracking/tracker', () => ({
  ...jest.requireActual('@/services/tracking/tracker'),
  track: jest.fn(),
}));

jest.mock('@/services/crash-reporting/captureSentryException');

/**
 * Keeps just the `data` of the second argument of each call, in the order of the calls.
 */
const tracked = () => jest.mocked(track).mock.calls.map(([, { data }]) => data);

type Props = Partial<Parameters<typeof ButtonWithRouter>[0]>;

/** Presses a control and tells what came of it. */
const press = async (Control: typeof ButtonWithRouter, props: Props) => {
  // Drops the calls of earlier presses, so that `tracked` tells of the latest one alone.
  jest.mocked(track).mockClear();
  const onClick = jest.fn();
  const history = createHistory({ initialEntries: ['/start'] });
  await render(
    <StoreProvider store={createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } })}>
      <Router history={history}>
        <Control label="Vai" onClick={onClick} {...(props as object)} />
      </Router>
    </StoreProvider>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Vai' }));
  // `openExternalUrl` waits for `canOpen` before it opens anything. A turn of the timer lets such
  // promises settle before the effects are read.
  await new Promise((resolve) => setTimeout(resolve));
  return {
    entries: history.entries.map(({ pathname }) => pathname),
    opened: links.open.mock.calls.map(([url]) => url),
    taps: onClick.mock.calls.length,
  };
};

/**
 * The outcome of a tap that does nothing. Tests spread over it only what they expect to differ.
 */
const start = { entries: ['/start'], opened: [], taps: 0 };

// `replace` without a path changes nothing, so the first row still ends in `onClick`. With `to` it
// swaps the entry, which leaves `/next` alone instead of `/start` and `/next`.
test.each<[string, Props, object]>([
  ['calls back', { replace: true }, { taps: 1 }],
  ['goes to a path', { to: '/next' }, { entries: ['/start', '/next'] }],
  ['goes there in place of the current screen', { to: '/next', replace: true }, { entries: ['/next'] }],
  ['opens an address rather than anything else', { to: '/next', href: 'tel:1' }, { opened: ['tel:1'] }],
  ['does nothing while disabled', { to: '/next', disabled: true }, {}],
])('a tap %s', async (_name, props, outcome) => {
  expect(await press(ButtonWithRouter, props)).toEqual({ ...start, ...outcome });
  expect(tracked()).toEqual([]);
});

test('a tap is tracked if it has an id, and what it is for happens in any case', async () => {
  const props = { trackableTapId: 'save', objectType: 'request', objectUUID: '' };
  expect(await press(ButtonWithRouter, { ...props, itemType: 'row' })).toEqual({ ...start, taps: 1 });
  expect(tracked()).toEqual([{ itemId: 'save', itemType: 'row', objectType: 'request' }]);

  // `press` clears recorded calls but not this queued implementation, so the next tap meets the
  // error. The call is recorded although it throws, hence the entry expected below.
  jest.mocked(track).mockImplementationOnce(() => {
    throw new Error('No tracker');
  });
  expect(await press(Button, { ...props, itemType: 'row' })).toEqual({ ...start, taps: 1 });
  expect(tracked()).toEqual([{ itemId: 'save', itemType: 'button', objectType: 'request' }]);

  // A disabled control returns before it tracks, so even a tap with an id leaves no event.
  await press(Button, { ...props, disabled: true });
  expect(tracked()).toEqual([]);
});

test('an area to press may be more than a button', async () => {
  await render(<DumbButton aria-checked label="Salva" onTap={noop} role="checkbox" />);
  expect(screen.getByRole('checkbox', { checked: true, name: 'Salva' })).toBeOnTheScreen();
});

test('an address that nothing opens is left alone', async () => {
  linksFake.answered = () => false;
  expect(await press(ButtonWithRouter, { href: 'javascript:alert(1)' })).toEqual(start);
});

test('only one slash goes from the end of an address', () => {
  expect(removeTrailingSlash('https://a.example//')).toBe('https://a.example/');
  expect(() => removeTrailingSlash('')).toThrow('undefined URL');
});
