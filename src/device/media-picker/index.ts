/*
 * Opens the system's camera or photo library and returns what was picked in the app's own form.
 * Both ways run through `pick`, which translates the options, launches the picker and converts the
 * assets. A user who leaves and a refused camera both end in an error with a code.
 */
import { File } from 'expo-file-system';
import {
  type ImagePickerAsset,
  type ImagePickerOptions,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { pickerError } from './pickerError';
import type { MediaPicker, MediaPickerOptions, PickedMedia } from './types';

const mediaTypes: Record<MediaPickerOptions['kind'], MediaType[]> = {
  photo: ['images'],
  video: ['videos'],
  any: ['images', 'videos'],
};

/**
 * A crop takes effect only for a single picture: with `multiple` its proportions are still passed
 * on, but editing stays off.
 */
const optionsOf = ({ crop, forceJpeg, kind, multiple, withData }: MediaPickerOptions): ImagePickerOptions => ({
  mediaTypes: mediaTypes[kind],
  allowsMultipleSelection: multiple,
  // The system's cropper takes one picture at a time.
  allowsEditing: crop !== undefined && !multiple,
  ...(crop && { aspect: [crop.width, crop.height] }),
  base64: withData,
  ...(forceJpeg && { preferredAssetRepresentationMode: Representation.Compatible }),
});

/**
 * The picker may leave out type and size. The type then follows from whether it is a video, and
 * the size is read from the file. Without a name or data the key is absent, rather than null.
 */
const mediaOf = ({ base64, fileName, fileSize, mimeType, type, uri }: ImagePickerAsset): PickedMedia => ({
  path: uri,
  mime: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
  size: fileSize ?? new File(uri).size,
  ...(fileName && { filename: fileName }),
  ...(base64 && { data: base64 }),
});

const pick = async (launch: typeof launchCameraAsync, options: MediaPickerOptions): Promise<PickedMedia[]> => {
  const { assets } = await launch(optionsOf(options));
  // `assets` is null when the user leaves without a choice.
  if (!assets) throw pickerError('E_PICKER_CANCELLED');
  return assets.map(mediaOf);
};

export const mediaPicker: MediaPicker = {
  openCamera: async (options) => {
    // A refusal ends here, before the camera opens.
    const { granted } = await requestCameraPermissionsAsync();
    if (!granted) throw pickerError('E_PICKER_NO_CAMERA_PERMISSION');
    // Whatever the caller says, `multiple` is off for the camera, which also lets a crop take
    // effect.
    return pick(launchCameraAsync, { ...options, multiple: false });
  },
  // The system's own gallery runs outside the app and hands over what is picked, so no permission is needed.
  openLibrary: (options) => pick(launchImageLibraryAsync, options),
};
