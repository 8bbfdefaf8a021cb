/*
 * Tests how page sheets open from the hash of the address, move through steps of their own and
 * close again. Each test renders a sheet beside a probe that hands out the outer history, pushes
 * an address to that history and then reads the screen. The two sheets differ in what closing does
 * to the outer history.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { type History, MemoryRouter, useHistory, useLocation } from '@/services/router/router';
import { Button } from '../kelvora-ui/Button';
import { PageSheet, usePageSheetContext } from '../kelvora-ui/PageSheet';
import { Text } from '../kelvora-ui/Text';
import { PageSheet as ToolkitPageSheet } from '../ui-toolkit/PageSheet';

const texts = { next: 'Next', close: 'Close' };

/**
 * Prints the index and address it sees inside the sheet, so a test can tell the sheet's own
 * history from the outer one.
 */
function Page() {
  const { index, onClose } = usePageSheetContext();
  const history = useHistory();
  const { pathname, search } = useLocation();
  return (
    <>
      <Text>{`${index} ${pathname}${search}`}</Text>
      <Button kind="primary" onPress={() => history.push('/news/next')}>
        {texts.next}
      </Button>
      <Button kind="primary" onPress={onClose}>
        {texts.close}
      </Button>
    </>
  );
}

/**
 * `Keep` stands outside the sheet, so its `useHistory` gives the router's history and not the one
 * used by `Page`. The router starts at index 0.
 */
const open = async (Sheet: typeof PageSheet) => {
  const found: { history?: History } = {};
  const Keep = () => {
    found.history = useHistory();
    return null;
  };
  await render(
    <MemoryRouter initialEntries={['/inbox?page=2']}>
      <Keep />
      <Sheet basePath="/news">
        <Page />
      </Sheet>
    </MemoryRouter>,
  );
  if (!found.history) throw new Error('No router.');
  return found.history;
};

// The base path matches in any case and with more segments or a query after it, but only as a
// whole segment: '/newspaper' doesn't count as '/news'.
test.each([
  ['#/news', true],
  ['#/News/7?from=list', true],
  ['#/newspaper', false],
  ['', false],
])('the hash "%s" opens it: %s', async (hash, isOpen) => {
  const history = await open(PageSheet);
  await act(() => history.push(`/inbox${hash}`));
  expect(screen.queryByText(texts.close) !== null).toBe(isOpen);
});

test('it has steps of its own and leaves the page behind it as it was', async () => {
  const history = await open(PageSheet);
  // This push makes the outer index 1, while the sheet starts counting at 0.
  await act(() => history.push('/inbox?page=2#/news?id=7'));
  expect(screen.getByText('0 /news?id=7')).toBeOnTheScreen();
  await userEvent.press(screen.getByText(texts.next));
  await userEvent.press(screen.getByText(texts.next));
  // Two presses bring the sheet's own index to 2.
  expect(screen.getByText('2 /news/next')).toBeOnTheScreen();
  await userEvent.press(screen.getByText(texts.close));
  expect(screen.queryByText(texts.close)).toBeNull();
  expect(history.location).toMatchObject({ pathname: '/inbox', search: '?page=2', hash: '' });
  // Still 1 with the hash gone, so closing replaced the entry: going back would give 0, another
  // push 2.
  expect(history.index).toBe(1);
});

test('the sheet of the toolkit goes back to where it was opened from', async () => {
  const history = await open(ToolkitPageSheet);
  await act(() => history.push('/inbox#/news'));
  await userEvent.press(screen.getByText(texts.close));
  // Here closing undoes the push, from 1 back to 0.
  expect(history.index).toBe(0);
  expect(screen.queryByText(texts.close)).toBeNull();
});
