/*
 * Covers initials and their colours, the size of profile pictures, broken pictures, and uploads as
 * tiles and as chips. Components are rendered inside a real store, because the width of the window
 * decides their size. Time is moved by hand, which lets the tests stop just before and just after
 * a loader leaves.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { fromJS } from 'immutable';
import type { ReactElement } from 'react';
import { links } from '@/device/links/fake';
import { createStore } from '../../model/createStore';
import { setSize } from '../../model/slices/layout';
import type { UploadRecord } from '../../model/slices/meRecord';
import { StoreProvider } from '../../model/storeBindings';
import { Body } from '../typography/texts';
import { Attachment } from './Attachment';
import { AttachmentsListItem } from './AttachmentsListItem';
import { getAcronym, stringToHEX } from './acronym';
import { Image } from './Image';
import { ProfilePicture } from './ProfilePicture';

// Loaders never rest.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * A simulated press takes time, and the clock stands still here, so each press has to move it
 * along.
 */
const press = userEvent.setup({ advanceTimers: (time) => jest.advanceTimersByTime(time) }).press;

/**
 * The size is stored before the first render, so components never start from another width. The
 * default of 640 is the narrowest window that doesn't count as small.
 */
const show = async (element: ReactElement, windowWidth = 640) => {
  const store = createStore({ appName: 'Test' });
  await store.dispatch(setSize({ screenHeight: 800, screenWidth: 800, windowHeight: 800, windowWidth }));
  return render(element, { wrapper: ({ children }) => <StoreProvider store={store}>{children}</StoreProvider> });
};

/**
 * `fields` come last and win: `urls: undefined` makes an upload that has no address yet.
 */
const upload = (fields: object) =>
  fromJS({
    mimeType: 'application/pdf',
    name: 'carta.pdf',
    path: 'a',
    urls: { m: 'https://a/m', source: 'https://a/source' },
    ...fields,
  }) as unknown as UploadRecord;

test.each([
  ['Blue Sky Plumbing', 'BS', 'FFA871'],
  ["O'Neil", 'ON', 'CF88A4'],
  ['Élan', 'L', '607A8E'],
  ['mario', 'M', '607A8E'],
  ['Mario Rossi', 'MR', 'CF88A4'],
  ['D', 'D', '40A889'],
  ['C', 'C', '4EA0E7'],
  ['Zoe Zeta', 'ZZ', '8FD195'],
  ['24/7', '', '4EA0E7'],
])('%s has the initials "%s" on #%s', (name, initials, color) => {
  expect(getAcronym(name)).toBe(initials);
  // Letters count from A = 1, and their sum divided by the 8 colours is rounded to a position. BS
  // is 2 + 19 = 21, and 21 / 8 = 2.6 gives position 3. ZZ, the highest pair, is 52 / 8 = 6.5,
  // rounded up to 7, the last colour. No initials make 0, the first.
  expect(stringToHEX(initials)).toBe(color);
});

test.each([
  [639, 48],
  [640, 96],
])('on a window %i wide a profile picture measures %i', async (windowWidth, side) => {
  await show(<ProfilePicture name="Blue Sky" size={96} smallSize={48} />, windowWidth);
  expect(screen.getByRole('img', { name: 'Blue Sky' })).toHaveStyle({ height: side, width: side });
  // The letters are measured by `smallSize` on both windows: 48 / 2 = 24, even in the box of 96.
  expect(screen.getByText('BS')).toHaveStyle({ fontSize: 24, lineHeight: 48 });
});

test('a broken picture stands in the way neither of what is written on it nor of the next one', async () => {
  const title = 'Idraulici';
  const pictureAt = (uri: string) => (
    <Image alt="Bagno" background uri={uri}>
      <Body>{title}</Body>
    </Image>
  );
  await show(pictureAt('https://a'));
  await fireEvent(screen.getByLabelText('Bagno'), 'error');
  // The label belonged to the picture, and the box that replaces it has none, so its absence shows
  // that the swap took place.
  expect(screen.queryByLabelText('Bagno')).toBeNull();
  expect(screen.getByText(title)).toBeOnTheScreen();
  // The failure is remembered by address, so a new `uri` is tried without mounting the component
  // again.
  await screen.rerender(pictureAt('https://b'));
  expect(screen.getByLabelText('Bagno')).toHaveProp('source', { uri: 'https://b' });
});

describe('Attachment', () => {
  const category = 'merchant_identitydocument';

  it('can neither be opened nor removed while it is being sent', async () => {
    await show(<Attachment attachment={upload({ pending: true })} category={category} removable />);
    expect(screen.getByLabelText('Caricamento')).toBeOnTheScreen();
    expect(screen.queryByRole('link')).toBeNull();
    expect(screen.queryByRole('button')).toBeNull();
  });

  it('opens the file, or hands itself over to be removed', async () => {
    const onRemove = jest.fn();
    const attachment = upload({});
    await show(<Attachment attachment={attachment} category={category} onRemove={onRemove} removable />);
    await press(screen.getByRole('button', { name: 'Elimina carta.pdf' }));
    expect(onRemove).toHaveBeenCalledWith(attachment);
    // This has to come before the link is pressed: it shows that the cross doesn't open the file
    // too.
    expect(links.open).not.toHaveBeenCalled();
    await press(screen.getByRole('link', { name: 'carta.pdf' }));
    expect(links.open).toHaveBeenCalledWith('https://a/source');
    expect(screen.getByText('.pdf')).toBeOnTheScreen();
  });

  it('shows a loader until its picture has come', async () => {
    const { container } = await show(<Attachment attachment={upload({ mimeType: 'image/png' })} category={category} />);
    // A tile's picture has no `alt`, hence neither role nor label to find it by; its address is
    // what tells it apart.
    const [picture] = container.queryAll(({ props }) => props.source?.uri === 'https://a/m');
    if (!picture) throw new Error('There is no picture');
    await fireEvent(picture, 'load');
    await act(() => jest.advanceTimersByTime(99));
    // A second load restarts the wait of 100 ms. The loader is therefore still there 198 ms after
    // the first load, and leaves 100 ms after this one.
    await fireEvent(picture, 'load');
    await act(() => jest.advanceTimersByTime(99));
    expect(screen.getByLabelText('Caricamento')).toBeOnTheScreen();
    await act(() => jest.advanceTimersByTime(1));
    expect(screen.queryByLabelText('Caricamento')).toBeNull();
  });
});

test.each([
  ['stored', upload({}), jest.fn(), 1, 'https://a/m'],
  ['stored, but not to be removed', upload({}), undefined, 0, 'https://a/m'],
  ['on its way', upload({ pending: true, urls: undefined }), jest.fn(), 0, undefined],
])('a file in a list that is %s', async (_name, attachment, onClick, crosses, address) => {
  await show(<AttachmentsListItem attachment={attachment} onClick={onClick} />);
  expect(screen.queryAllByRole('button', { name: 'Elimina carta.pdf' })).toHaveLength(crosses);
  await press(screen.getByRole('link'));
  // A disabled link opens nothing, so the file on its way expects no address at all. That holds
  // only while no call from an earlier row is still on record.
  expect(links.open.mock.lastCall?.[0]).toBe(address);
});
