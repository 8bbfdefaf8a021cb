/*
 * Lets a component open the camera, the photo library or the document picker, and turns what comes
 * back into `PickedFile` lists. The hook returns two functions, one for pictures from either
 * source and one for a single PDF. A picture request that fails ends as an empty list, and when
 * the cause is a missing permission the user is first offered the device settings for that source.
 */
import { documentPicker } from '@/device/document-picker';
import { mediaPicker } from '@/device/media-picker';
import { weAreInAndroid } from '../../environment/environment';
import { useFormatMessage } from '../../i18n/useFormatMessage';
import { mimeTypes } from '../../model/entities/uploads/fileTypes';
import {
  getFilesFromFilePickerResponse,
  getFilesFromImagePickerResponse,
  type PickedFile,
} from '../../model/entities/uploads/pickedFiles';
import { errorNativeMissingPermissions } from '../../model/errorVocabulary';
import { alert } from '../system/alert';
import { deviceAppSettingsUrls, navigateToDeviceSettings } from '../system/navigateToDeviceSettings';

export type PictureOptions = {
  crop: boolean;
  cropperOptions: { constraints?: { height: number; width: number } };
  multiple: boolean;
};

type Source = 'CAMERA' | 'PHOTO_LIBRARY';

/**
 * Each entry is a prefix: `offerSettings` appends `.title`, `.message`, `.cta.cancel` and
 * `.cta.settings` to it, so a new source needs all four texts.
 */
const textsOf = {
  CAMERA: 'ui.alert.upload.missingPermissions.camera',
  PHOTO_LIBRARY: 'ui.alert.upload.missingPermissions.photoLibrary',
} as const;

/**
 * The crop size when the options name no constraints.
 */
const square = { height: 1024, width: 1024 };

/**
 * Anything can be thrown, so the optional chaining lets null and undefined count as failures
 * without a code.
 */
const isMissingPermission = (failure: unknown) =>
  Object.values<unknown>(errorNativeMissingPermissions).includes((failure as { code?: unknown } | null)?.code);

/** Opens the device's own pickers. Whoever leaves one has picked nothing. */
export const usePickers = ({ crop, cropperOptions, multiple }: PictureOptions) => {
  const formatMessage = useFormatMessage();
  const text = (id: string) => formatMessage({ id });

  const offerSettings = async (source: Source) => {
    const isWanted = await alert({
      cancelText: text(`${textsOf[source]}.cta.cancel`),
      message: text(`${textsOf[source]}.message`),
      okText: text(`${textsOf[source]}.cta.settings`),
      title: text(`${textsOf[source]}.title`),
    });
    if (isWanted) await navigateToDeviceSettings(deviceAppSettingsUrls[source]);
  };

  const pickPictures = async (source: Source): Promise<PickedFile[]> => {
    const open = source === 'CAMERA' ? mediaPicker.openCamera : mediaPicker.openLibrary;
    const cropper = {
      ...(cropperOptions.constraints ?? square),
      cancel: text('global.actions.cancel'),
      confirm: text('global.actions.choose'),
      title: '',
    };
    try {
      // On Android no cropper is passed even when `crop` is true, so pictures come back there
      // without this step.
      const pictures = await open({
        crop: crop && !weAreInAndroid ? cropper : undefined,
        forceJpeg: true,
        kind: 'photo',
        multiple,
        withData: false,
      });
      return pictures.map(getFilesFromImagePickerResponse);
    } catch (failure) {
      // The dialog is awaited, so the caller gets its empty list only once the user has answered.
      // Other failures give the same empty list without a message.
      if (isMissingPermission(failure)) await offerSettings(source);
      return [];
    }
  };

  const pickDocument = async (): Promise<PickedFile[]> => {
    const documents = await documentPicker.pick({ multiple: false, types: [mimeTypes.PDF] });
    // No result at all becomes an empty list, so callers can loop without a check.
    return documents?.map(getFilesFromFilePickerResponse) ?? [];
  };

  return { pickDocument, pickPictures };
};
