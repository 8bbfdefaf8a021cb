/*
 * Drives the file buttons as a user would, with fakes for the device and the server. `open` draws
 * an element and returns a function that sets the answer of the action sheet and then presses the
 * button, so the fakes for pictures, documents and file contents have to be filled before that
 * call. `FileSelect` is judged by the handlers it calls and the toasts it adds, `FileUploader` by
 * its callbacks and by the merchant's gallery in the store at that moment.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { actionSheetFake, showActionSheet } from '@/device/action-sheet/fake';
import { alerts, alertsFake } from '@/device/alerts/fake';
import { deviceSettings } from '@/device/device-settings/fake';
import { documentPicker, documentPickerFake } from '@/device/document-picker/fake';
import { files, filesFake } from '@/device/files/fake';
import { httpFake } from '@/device/http/fake';
import { mediaPickerFake } from '@/device/media-picker/fake';
import { logInToSandbox } from '@/testing/logInToSandbox';
import { IntlProvider } from '../../i18n/IntlProvider';
import { createStore, type LegacyStore } from '../../model/createStore';
import { merchantSelectorByMe } from '../../model/selectors/merchants';
import { StoreProvider, useSelector } from '../../model/storeBindings';
import { getMe } from '../../model/thunks/me';
import { PrimaryButton } from '../buttons/buttons';
import { toastsSelector } from '../toasts/toastOperations';
import { Body } from '../typography/texts';
import { FileSelect } from './FileSelect';
import { FileUploader } from './FileUploader';
import { isWithinLimits } from './isWithinLimits';

// Jest lifts this above the imports, so the modules under test get the mock and failures provoked
// here don't reach the real reporting.
jest.mock('@/services/crash-reporting/captureSentryException');

// Toasts go after a while.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] }));
afterEach(() => jest.useRealTimers());

const label = 'Carica';
const trigger = (
  <PrimaryButton>
    <Body>{label}</Body>
  </PrimaryButton>
);
/**
 * The path is made from the name, and `filesFake.contents` is keyed by that path.
 */
const picture = (filename: string, size = 3) => ({
  filename,
  mime: 'image/jpeg',
  path: `file:///${filename}`,
  size,
});
/**
 * Cuts off the prefix that the upload messages share, to keep the expectations short.
 */
const toastsOf = (store: LegacyStore) =>
  toastsSelector()(store.getState())
    .valueSeq()
    .map((toast) => [toast.get('message').replace('toasts.uploads.create.', ''), toast.get('replacements')?.toJS()])
    .toJS();

const open = async (element: React.ReactElement, store: LegacyStore) => {
  await render(
    <StoreProvider store={store}>
      <IntlProvider>{element}</IntlProvider>
    </StoreProvider>,
  );
  return (choice: string) => {
    // Has to be set before the press, which is what opens the action sheet. The choice is given by
    // its Italian label.
    actionSheetFake.answer = choice;
    // User events wait between their steps, and under a faked clock those waits end only if the
    // clock is moved for them.
    const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
    return user.press(screen.getByRole('button', { name: label }));
  };
};

const MB = 1048576;

// Sizes are tested on the edge: 8 MB exactly is 8388608 bytes and still passes, one byte more
// doesn't. The last row shows that types are compared with their case.
test.each([
  ['merchant_profile_image', 'image/png', 8 * MB, true],
  ['merchant_profile_image', 'image/png', 8 * MB + 1, false],
  ['merchant_gallery_images', 'application/pdf', 1, false],
  ['merchant_identitydocument', 'application/pdf', 10 * MB, true],
  ['merchant_identitydocument', 'application/msword', 1, false],
  ['message', 'application/msword', 20 * MB, true],
  ['message', 'IMAGE/PNG', 1, false],
] as const)('for %s a file of type %s with %i bytes: %s', (category, type, size, expected) => {
  expect(isWithinLimits(category)({ file: { name: 'a', size, type }, path: '' })).toBe(expected);
});

describe('FileSelect', () => {
  const handlers = { onReady: jest.fn(), onReadyError: jest.fn(), onSelect: jest.fn(), onSelectError: jest.fn() };
  // Names the handlers that were called, in the order in which `handlers` lists them, not in the
  // order of the calls.
  const called = () => Object.entries(handlers).flatMap(([name, { mock }]) => (mock.calls.length > 0 ? [name] : []));
  // Also forgets the calls of the device mocks, which `not.toHaveBeenCalled` and
  // `toHaveBeenCalledTimes` below depend on.
  beforeEach(() => jest.clearAllMocks());

  const openSelect = async (props: Partial<React.ComponentProps<typeof FileSelect>> = {}) => {
    const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
    const choose = await open(
      <FileSelect Button={trigger} category="merchant_gallery_images" {...handlers} {...props} />,
      store,
    );
    return { choose, store };
  };

  it('offers what is allowed', async () => {
    const { choose } = await openSelect({ documentsAllowed: false });
    await choose('Annulla');
    // Without documents the choices are camera, library and cancel, which puts cancel at index 2.
    expect(showActionSheet).toHaveBeenCalledWith({
      cancelIndex: 2,
      labels: ['Scatta con la fotocamera', 'Scegli dalla libreria', 'Annulla'],
      title: 'Seleziona il file da caricare',
    });
    // Cancelling yields an empty selection, which ends the run without a handler or a warning.
    expect(called()).toEqual([]);
  });

  it('drops a whole selection for one file that is too large, and reads none', async () => {
    const { choose, store } = await openSelect();
    mediaPickerFake.media = [picture('a.jpg'), picture('b.jpg', 8 * MB + 1)];
    await choose('Scegli dalla libreria');
    expect(called()).toEqual(['onSelectError']);
    // Only the file that is too large is reported; `a.jpg` is dropped without being named.
    expect(handlers.onSelectError.mock.lastCall?.[0]).toMatchObject([{ file: { name: 'b.jpg' } }]);
    // The limits are checked on the picked sizes, before any content is read.
    expect(files.readBase64).not.toHaveBeenCalled();
    expect(toastsOf(store)).toEqual([['warning.wrongMimeTypeOrAllowedSize', { maxSize: 8, name: 'b.jpg' }]]);
  });

  it('takes no more than five files at a time', async () => {
    const { choose, store } = await openSelect();
    // Six files are one more than the default of five. The count is checked before the single
    // files, so there is one warning and `onSelectError` isn't called.
    mediaPickerFake.media = ['a', 'b', 'c', 'd', 'e', 'f'].map((name) => picture(name));
    await choose('Scegli dalla libreria');
    expect(called()).toEqual([]);
    expect(toastsOf(store)).toEqual([['warning.maxAtATime', { max: 5 }]]);
  });

  test.each([true, false])('leads to the settings when the camera is forbidden (wanted: %s)', async (isWanted) => {
    const { choose } = await openSelect();
    mediaPickerFake.failure = 'E_PICKER_NO_CAMERA_PERMISSION';
    alertsFake.confirms = isWanted;
    await choose('Scatta con la fotocamera');
    expect(alerts.confirm.mock.lastCall?.[0]).toMatchObject({
      cancel: 'Annulla',
      confirm: 'Impostazioni',
      title: "Consenti l'accesso alla fotocamera",
    });
    expect(deviceSettings.openApp).toHaveBeenCalledTimes(isWanted ? 1 : 0);
    // A forbidden camera doesn't count as a failed selection, whether or not the user goes to the
    // settings.
    expect(called()).toEqual([]);
  });

  it('reads a document, tells when it can’t, and nothing when the user leaves', async () => {
    const { choose } = await openSelect({ category: 'message' });
    // Nothing has been given to the document picker yet, which is how the user leaves without a
    // file.
    await choose('Scegli un documento');
    expect(called()).toEqual([]);

    // The document can be picked, but its path has no contents yet, so reading it fails. Reading
    // comes before `onSelect`, which is therefore not called either.
    documentPickerFake.documents = [{ name: 'a.pdf', size: 3, type: 'application/pdf', uri: 'file:///a' }];
    await choose('Scegli un documento');
    expect(called()).toEqual(['onReadyError']);

    filesFake.contents['file:///a'] = 'abc';
    await choose('Scegli un documento');
    // `source` carries the content as a data URL with the type that the picker gave.
    expect(handlers.onReady.mock.lastCall?.[0]).toEqual([
      {
        file: { name: 'a.pdf', size: 3, type: 'application/pdf' },
        path: 'file:///a',
        source: 'data:application/pdf;base64,YWJj',
      },
    ]);
  });
});

describe('FileUploader', () => {
  const openUploader = async (
    callbacks: Partial<React.ComponentProps<typeof FileUploader>> = {},
    owner?: React.ReactElement,
  ) => {
    // The login has to come first, because `getMe` then loads the merchant whose gallery the tests
    // look at.
    await logInToSandbox('marco@demo.example');
    const store = createStore({ appName: 'Test', initialState: { config: { i18n: { country: 'IT' } } } });
    await store.dispatch(getMe());
    // Lists the names of the pictures added during the test, with a ' …' after those still
    // pending.
    const gallery = () =>
      merchantSelectorByMe()(store.getState())
        ?.get('galleryImages')
        .map((upload) => `${upload.get('name')}${upload.get('pending') ? ' …' : ''}`)
        .toArray()
        .slice(before);
    let before = 0;
    // With `before` at 0 the first call counts the pictures that the merchant already has; from
    // then on `slice` leaves them out.
    before = gallery()?.length ?? 0;

    const told: unknown[] = [];
    const tell = (name: string) => (batch: { batchId: string; uploads?: readonly unknown[] }) => {
      // Notes the gallery as it is during the callback. The random id of a batch becomes a fixed
      // word, so that the expectations can name it.
      told.push([name, batch.batchId && 'batch', batch.uploads?.length ?? 0, gallery()]);
    };
    const choose = await open(
      owner ?? (
        <FileUploader
          Button={trigger}
          category="merchant_gallery_images"
          onError={tell('error')}
          onReady={tell('ready')}
          onSelect={tell('select')}
          {...callbacks}
        />
      ),
      store,
    );
    const upload = (...names: string[]) => {
      mediaPickerFake.media = names.map((name) => picture(name));
      // Gives each picture a content under its own path; without one, reading would fail before
      // anything is sent.
      filesFake.contents = Object.fromEntries(mediaPickerFake.media.map(({ path }) => [path, 'abc']));
      return choose('Scegli dalla libreria');
    };
    return { choose, gallery, store, told, upload };
  };

  it('shows the files at once, and keeps those that the server takes', async () => {
    const { store, told, upload } = await openUploader();
    await upload('a.jpg', 'fail.jpg', 'c.jpg');
    // One of three files is refused. As two were stored, `onReady` gets those and `onError` stays
    // silent; the missing one shows only in the alert, since 2 is less than 3.
    expect(told).toEqual([
      ['select', 'batch', 3, ['a.jpg …', 'fail.jpg …', 'c.jpg …']],
      ['ready', 'batch', 2, ['a.jpg', 'c.jpg']],
    ]);
    expect(toastsOf(store)).toEqual([['alert.genericWithoutName', {}]]);
  });

  it('tells when none was taken', async () => {
    const { store, told, upload } = await openUploader();
    await upload('fail.jpg');
    // With no file stored, `onError` takes the place of `onReady`, and the alert is added as well.
    expect(told).toEqual([
      ['select', 'batch', 1, ['fail.jpg …']],
      ['error', 'batch', 0, []],
    ]);
    expect(toastsOf(store)).toHaveLength(1);
  });

  it('stores nothing when its owner can’t take the selection', async () => {
    // `onSelect` is awaited before anything is sent, so its rejection leads straight to reverting
    // the pending records and then to `onError`.
    const { gallery, told, upload } = await openUploader({ onSelect: () => Promise.reject(new Error('No')) });
    await upload('a.jpg');
    expect(told).toEqual([['error', 'batch', 0, []]]);
    expect(gallery()).toEqual([]);
  });

  it('tells the screen as it is when the files are there', async () => {
    const seen: unknown[] = [];
    const Screen = () => {
      const pictures = useSelector((state) => merchantSelectorByMe()(state)?.get('galleryImages'));
      // Closes over the `pictures` of one render. It sees the current gallery only if the uploader
      // calls the callback of the latest render and not the one from when the button was pressed.
      const tell = () => seen.push(pictures?.last()?.get('pending'));
      return <FileUploader Button={trigger} category="merchant_gallery_images" onReady={tell} onSelect={tell} />;
    };
    const { upload } = await openUploader({}, <Screen />);
    await upload('a.jpg');
    // The picture is pending when `onSelect` is called and no longer so at `onReady`.
    expect(seen).toEqual([true, false]);
  });

  it('goes on with one selection while the next one fails', async () => {
    const { choose, gallery, told, upload } = await openUploader();
    // Keeps the fake's own answer, to pass the requests on to it later.
    const { answer } = httpFake;
    let goOn = () => {};
    const held = new Promise<void>((resolve) => {
      // A promise runs its executor at once, so `goOn` is the real release before any request
      // waits for it.
      goOn = resolve;
    });
    // Set only after `openUploader` has finished, or its login and `getMe` would be held up too.
    httpFake.answer = async (request) => {
      await held;
      return answer(request);
    };
    await upload('a.jpg');
    // Only the next pick fails, while the request for `a.jpg` is still held.
    documentPicker.pick.mockRejectedValueOnce(new Error('No file browser'));
    await choose('Scegli un documento');
    goOn();
    // The first upload goes on by itself after the release, so its result has to be waited for.
    await waitFor(() => expect(gallery()).toEqual(['a.jpg']));
    // When the second selection fails, `a.jpg` is still listed as pending: the failure reverts
    // nothing of the first batch, which then ends in `onReady`.
    expect(told).toEqual([
      ['select', 'batch', 1, ['a.jpg …']],
      ['error', '', 0, ['a.jpg …']],
      ['ready', 'batch', 1, ['a.jpg']],
    ]);
  });
});
