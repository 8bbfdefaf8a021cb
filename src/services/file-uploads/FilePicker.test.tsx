/*
 * Drives FilePicker through fakes of the device's modules, from the tap on its text to the calls
 * of onError and onSelected. A test first sets what the fakes will answer, then chooses an entry
 * by its German label. The text that is rendered carries the permissions, so finding "open false
 * true" also proves that the camera has been marked as blocked. Later taps in a test go to the
 * same picker, whose state has been kept.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { actionSheetFake, showActionSheet } from '@/device/action-sheet/fake';
import { documentPicker, documentPickerFake } from '@/device/document-picker/fake';
import { filesFake } from '@/device/files/fake';
import { mediaPicker, mediaPickerFake } from '@/device/media-picker/fake';
import { permissions, permissionsFake } from '@/device/permissions/fake';
import { platform } from '@/device/platform/fake';
import texts from '../view-helpers/texts/de-DE.json';
import { ViewUtilitiesProvider } from '../view-helpers/ViewUtilitiesProvider';
import { FilePicker } from './FilePicker';

/** The phone's file reader, which the tests' engine lacks. */
class StandInFileReader {
  result: string | null = null;
  onload?: () => void;
  /**
   * The result has to be set before onload is called, because readFile takes it from the reader
   * inside that handler.
   */
  async readAsDataURL(blob: Blob) {
    this.result = `data:${blob.type};base64,${Buffer.from(await blob.arrayBuffer()).toString('base64')}`;
    this.onload?.();
  }
}
beforeAll(() => Object.assign(globalThis, { FileReader: StandInFileReader }));
afterAll(() => Reflect.deleteProperty(globalThis, 'FileReader'));

const onError = jest.fn();
const onSelected = jest.fn();
beforeEach(() => jest.clearAllMocks());

/** Opens the picker, in German, and chooses an entry of its list. */
const choose = async (label: string, props: Partial<React.ComponentProps<typeof FilePicker>> = {}) => {
  // The answer stays in place after the first tap, so a test that taps again chooses the same
  // entry without setting it anew.
  actionSheetFake.answer = label;
  await render(
    <ViewUtilitiesProvider country="DE" initialTranslations={texts}>
      <FilePicker accepts="image/*" max={1} maxSize={10} onError={onError} onSelected={onSelected} {...props}>
        {({ openFilePicker, permissions: { camera, library } }) => (
          <Text onPress={openFilePicker}>{`open ${camera} ${library}`}</Text>
        )}
      </FilePicker>
    </ViewUtilitiesProvider>,
  );
  // Both sources count as open until a request finds one blocked, hence the two "true" in the
  // first text.
  await userEvent.press(await screen.findByText('open true true'));
};

/**
 * The size is only what the media picker claims, and it is what the limit is checked against. The
 * content is three bytes whatever the claim, and the size handed over is measured from that
 * content.
 */
const photo = (name: string, size = 3) => {
  filesFake.contents[`/tmp/${name}`] = 'abc';
  return { mime: 'image/heic', path: `/tmp/${name}`, size };
};

// The first label is not translated, so it stays "Annulla" among the German ones. The space after
// the comma in the last row checks that the types are trimmed.
test.each([
  ['image/*', ['Annulla', 'Kamera (Bild)', 'Bild auswählen']],
  ['image/*,application/pdf', ['Annulla', 'Kamera (Bild)', 'Bild auswählen', 'Datei auswählen']],
  ['video/*, application/pdf', ['Annulla', 'Kamera (Video)', 'Video auswählen', 'Datei auswählen']],
])('offers what suits %s', async (accepts, labels) => {
  await choose('Annulla', { accepts });
  expect(showActionSheet).toHaveBeenCalledWith({ cancelIndex: 0, labels });
  expect(onSelected).not.toHaveBeenCalled();
});

test('hands over the first files that are small enough, with their content', async () => {
  // With a limit of 10 bytes, big.jpg and huge.jpg drop out first, and the remaining three are
  // then cut to two. Cutting first would let big.jpg use up a place and hand over 1.jpg alone.
  mediaPickerFake.media = [photo('big.jpg', 11), photo('1.jpg'), photo('2.jpg'), photo('3.jpg'), photo('huge.jpg', 99)];
  await choose('Bild auswählen', { max: 2 });
  expect(mediaPicker.openLibrary).toHaveBeenCalledWith(expect.objectContaining({ kind: 'photo', multiple: true }));
  // Two files are too large, yet the error is reported once for the whole choice.
  expect(onError.mock.calls).toEqual([[{ id: 'MAX_SIZE_EXCEEDED' }]]);
  const file = { dataUrl: 'data:;base64,YWJj', mimeType: 'image/heic', size: 3 };
  expect(onSelected).toHaveBeenCalledWith([
    { ...file, name: '1.jpg' },
    { ...file, name: '2.jpg' },
  ]);
});

test('hands over an empty list when every file is too large, and nothing when the user leaves', async () => {
  documentPickerFake.documents = [{ name: 'a.pdf', size: 11, type: 'application/pdf', uri: 'file:///a.pdf' }];
  await choose('Datei auswählen', { accepts: 'application/pdf, text/plain' });
  // The device's file browser can't look for text/plain, so that type is left out of the request.
  expect(documentPicker.pick).toHaveBeenCalledWith({ multiple: false, types: ['application/pdf'] });
  // An empty list still counts as a choice; only null, as after leaving the picker, keeps
  // onSelected from being called.
  expect(onSelected).toHaveBeenCalledWith([]);
  documentPickerFake.documents = null;
  await userEvent.press(screen.getByText('open true true'));
  expect(onSelected).toHaveBeenCalledTimes(1);
});

test('a blocked camera is reported, and asked for again at the next attempt', async () => {
  permissionsFake.statuses.camera = 'blocked';
  await choose('Kamera (Bild)');
  expect(onError).toHaveBeenCalledWith({ id: 'PERMISSION_DENIED' });
  expect(mediaPicker.openCamera).not.toHaveBeenCalled();
  permissionsFake.statuses.camera = 'granted';
  mediaPickerFake.media = [photo('1.jpg')];
  // The text still says "false" for the camera, as nothing sets it back to true. That is for
  // display only: the permission is checked again on this tap and now lets the camera open.
  await userEvent.press(screen.getByText('open false true'));
  expect(onSelected).toHaveBeenCalledTimes(1);
});

test('the library opens without asking since Android 13, and with limited access on iPhones', async () => {
  mediaPickerFake.media = [photo('IMG_1.HEIC')];
  // These statuses matter only after the switch to iOS below. There one open permission is enough,
  // so "limited" for the library outweighs the refusal of the other.
  permissionsFake.statuses = { 'photo-library': 'limited', 'photo-library-add-only': 'denied' };
  permissionsFake.answers = { 'photo-library-add-only': 'denied' };
  await choose('Bild auswählen');
  expect(permissions.check).not.toHaveBeenCalled();
  platform.os = 'ios';
  await userEvent.press(screen.getByText('open true true'));
  // The same picture keeps its name on Android and gets the ending .jpg on an iPhone.
  expect(onSelected.mock.calls.map(([[file]]) => file.name)).toEqual(['IMG_1.HEIC', 'IMG_1.jpg']);
  platform.os = 'android';
  // One level below 33 the storage permission is asked for again, so its being blocked now closes
  // the library.
  platform.apiLevel = 32;
  permissionsFake.statuses = { 'write-external-storage': 'blocked' };
  await userEvent.press(screen.getByText('open true true'));
  expect(onError).toHaveBeenCalledWith({ id: 'PERMISSION_DENIED' });
  expect(screen.getByText('open true false')).toBeTruthy();
});
