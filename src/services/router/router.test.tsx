/*
 * Drives the router, its links, the back key and held-back moves through rendered screens. `open`
 * renders a memory router in strict mode and returns its history, so a test can move by code and
 * then read the position and path that `Place` prints, such as "1 /b". Moves stand inside `act`,
 * so that the screen is up to date when it is read. The back key and outside links go to fakes of
 * the device.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { StrictMode } from 'react';
import { Text } from 'react-native';
import { backButtonFake } from '@/device/back-button/fake';
import { links, linksFake } from '@/device/links/fake';
import { BackButton } from './BackButton';
import { Link } from './Link';
import { NavigationIndexProvider, useNavigationIndex } from './navigationIndex';
import {
  type History,
  LeaveConfirmation,
  MemoryRouter,
  Redirect,
  Route,
  type RouterProps,
  Switch,
  useHistory,
  useLocation,
  withRouter,
} from './router';
import { useLink } from './useLink';

/** Hands the router's history out to the test and shows where it stands. */
const Place = ({ onHistory }: { onHistory?: (history: History) => void }) => {
  const { hash, pathname, search } = useLocation();
  // Called during the render, so the history is known as soon as `render` has finished.
  onHistory?.(useHistory());
  return <Text>{`${useNavigationIndex()} ${pathname}${search}${hash}`}</Text>;
};

const Key = () => <Text testID="key">{useLocation().key}</Text>;

const Quote = withRouter(({ match }: RouterProps<{ quoteId: string }>) => (
  <Text>{`quote ${match.params.quoteId}`}</Text>
));

const Press = (link: Parameters<typeof useLink>[0]) => <Text {...useLink(link)}>{link.to}</Text>;

const open = async (children: React.ReactNode, options: React.ComponentProps<typeof MemoryRouter> = {}) => {
  const found: { history?: History } = {};
  const keep = (history: History) => {
    found.history = history;
  };
  await render(
    <StrictMode>
      <MemoryRouter {...options}>
        <Place onHistory={keep} />
        {children}
      </MemoryRouter>
    </StrictMode>,
  );
  if (!found.history) throw new Error('No router.');
  return found.history;
};

test('draws the first matching route, its last child for any other path, and follows a redirect', async () => {
  const history = await open(
    <Switch>
      <Redirect exact from="/old/:quoteId" to="/quotes/:quoteId" />
      <Route path="/quotes/:quoteId">
        <Quote />
      </Route>
      <Text>nothing here</Text>
    </Switch>,
    { initialEntries: ['/old/7'] },
  );
  expect(screen.getByText('quote 7')).toBeTruthy();
  // The index is still 0: the redirect replaces the entry "/old/7" instead of adding one, and
  // carries the 7 over into the new path.
  expect(screen.getByText('0 /quotes/7')).toBeTruthy();
  await act(() => history.push('/elsewhere?a=1#top'));
  expect(screen.getByText('nothing here')).toBeTruthy();
  expect(screen.getByText('1 /elsewhere?a=1#top')).toBeTruthy();
});

test('a new key starts a router again, and each entry has a key of its own', async () => {
  const tree = (id: string) => (
    <MemoryRouter initialEntries={['/root']} key={id}>
      <Link to="/next">
        <Text>next</Text>
      </Link>
      <Place />
      <Key />
    </MemoryRouter>
  );
  const { rerender } = await render(tree('a'));
  await userEvent.press(screen.getByRole('link'));
  const first = screen.getByTestId('key').props.children;
  // A press on a link to the current path still adds an entry, so the index rises to 2 while the
  // path stays "/next". Only the key tells the two entries apart.
  await userEvent.press(screen.getByRole('link'));
  expect(screen.getByText('2 /next')).toBeTruthy();
  expect(screen.getByTestId('key').props.children).not.toBe(first);
  // The new key makes React mount another router, which starts from its initial entries and drops
  // the stack of three.
  await rerender(tree('b'));
  expect(screen.getByText('0 /root')).toBeTruthy();
});

test('a path with a stray "%" stays as it is', async () => {
  // "%" alone can't be decoded, so the path is handed over as "/100%25" and the library decodes it
  // back to "/100%".
  const history = await open(null, { initialEntries: ['/100%'] });
  expect(screen.getByText('0 /100%')).toBeTruthy();
  // Only the part before "?" is mended; the broken "%zz" in the query passes through unchanged.
  await act(() => history.push('/50%?a=%zz'));
  // The path in `location` is already decoded, so the object form must be mended again. Replacing
  // keeps the index at 1.
  await act(() => history.replace({ ...history.location, search: '' }));
  expect(screen.getByText('1 /50%')).toBeTruthy();
});

test('the back key goes back in the innermost router and is left to the system at the first entry', async () => {
  await open(
    <>
      <BackButton />
      <MemoryRouter initialEntries={['/sheet', '/sheet/2']} initialIndex={1}>
        <BackButton />
        <Place />
      </MemoryRouter>
    </>,
    { initialEntries: ['/a', '/b'], initialIndex: 1 },
  );
  // The inner router stands at index 1 and takes the key, so the outer one stays at "/b".
  await act(() => expect(backButtonFake.press()).toBe(true));
  expect(screen.getByText('0 /sheet')).toBeTruthy();
  expect(screen.getByText('1 /b')).toBeTruthy();
  // The inner router is now at its first entry and declines, which passes the key on to the outer
  // one.
  await act(() => expect(backButtonFake.press()).toBe(true));
  expect(screen.getByText('0 /a')).toBeTruthy();
  // Both routers are at their first entry, so nobody takes the key.
  expect(backButtonFake.press()).toBe(false);
});

test('the index of a stack inside another one is its own', async () => {
  const history = await open(
    <NavigationIndexProvider>
      <MemoryRouter initialEntries={['/sheet']}>
        <Place />
      </MemoryRouter>
    </NavigationIndexProvider>,
  );
  await act(() => {
    history.push('/a');
    history.push('/b');
    history.goBack();
  });
  // Two pushes and one step back leave the outer router at 1. The inner one has an index of 0,
  // which counts as known, so the depth of the provider around it isn't used instead.
  expect(screen.getByText('1 /a')).toBeTruthy();
  expect(screen.getByText('0 /sheet')).toBeTruthy();
});

describe('held-back moves', () => {
  test('the user confirms, or stays', async () => {
    const getUserConfirmation = jest.fn((_message: string, callback: (ok: boolean) => void) => callback(false));
    // A text leads to the question, while `true` lets the move pass without one. So only steps
    // back are asked about, and the push at the end goes through directly.
    const history = await open(
      <LeaveConfirmation message={(_location, action) => (action === 'POP' ? 'Leave?' : true)} />,
      { initialEntries: ['/a', '/b'], initialIndex: 1, getUserConfirmation },
    );
    await act(() => history.goBack());
    expect(screen.getByText('1 /b')).toBeTruthy();
    expect(getUserConfirmation).toHaveBeenCalledWith('Leave?', expect.any(Function));
    getUserConfirmation.mockImplementation((_message, callback) => callback(true));
    await act(() => history.goBack());
    expect(screen.getByText('0 /a')).toBeTruthy();
    await act(() => history.push('/c'));
    expect(screen.getByText('1 /c')).toBeTruthy();
  });

  test('one block holds on when another is released', async () => {
    const history = await open(null);
    // `undefined` counts as consent, so this block refuses all paths but "/allowed".
    const releaseFirst = history.block(({ pathname }) => (pathname === '/allowed' ? undefined : false));
    const releaseSecond = history.block(false);
    // The first block agrees, but the second refuses, and one refusal is enough.
    await act(() => history.push('/allowed'));
    releaseSecond();
    // With the second block gone, the first must still refuse. The index of 0 below proves that
    // neither push got through.
    await act(() => history.push('/other'));
    expect(screen.getByText('0 /')).toBeTruthy();
    await act(() => history.push('/allowed'));
    expect(screen.getByText('1 /allowed')).toBeTruthy();
    releaseFirst();
    await act(() => history.push('/other'));
    expect(screen.getByText('2 /other')).toBeTruthy();
  });
});

test('a link leads into the app, or out of it when something there answers', async () => {
  await open(
    <>
      <Press to="/pushed" />
      <Press replace to="/replaced" />
      <Press external to="https://tarvelino.it" />
    </>,
  );
  await userEvent.press(screen.getByText('/pushed'));
  await userEvent.press(screen.getByText('/replaced'));
  // Nothing on the device answers the address, so the press must not try to open it.
  linksFake.answered = () => false;
  await userEvent.press(screen.getByText('https://tarvelino.it'));
  expect(links.open).not.toHaveBeenCalled();
  linksFake.answered = () => true;
  await userEvent.press(screen.getByText('https://tarvelino.it'));
  expect(links.open).toHaveBeenCalledWith('https://tarvelino.it');
  // The push led to index 1 and the replacement kept it there; the presses on the outside link
  // didn't touch the history.
  expect(screen.getByText('1 /replaced')).toBeTruthy();
});
