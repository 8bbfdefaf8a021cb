/*
 * Uses the browser's file chooser for both camera and library: `pick` opens it with the accepted
 * types and turns the chosen files into the form that phones return.
 */
import { chooseFiles } from '../browser/chooseFiles';
import { readAsBase64 } from '../browser/readAsBase64';
import { pickerError } from './pickerError';
import type { MediaPicker, MediaPickerOptions } from './types';

const accepted: Record<MediaPickerOptions['kind'], readonly string[]> = {
  photo: ['image/*'],
  video: ['video/*'],
  any: ['image/*', 'video/*'],
};

/** Pictures come as they are: a browser has neither a cropper nor the phone's own picture format. */
const pick = async ({ kind, multiple, withData }: MediaPickerOptions, isCamera: boolean) => {
  // The camera gives one file, whatever `multiple` says.
  const files = await chooseFiles({ types: accepted[kind], multiple: multiple && !isCamera, isCamera });
  if (!files) throw pickerError('E_PICKER_CANCELLED');
  // Keeps the order of the files, and rejects as a whole if one can't be read. Each path is an
  // object URL, valid until it is revoked or the page goes.
  return Promise.all(
    files.map(async (file) => ({
      path: URL.createObjectURL(file),
      mime: file.type,
      size: file.size,
      filename: file.name,
      ...(withData && { data: await readAsBase64(file) }),
    })),
  );
};

export const mediaPicker: MediaPicker = {
  openCamera: (options) => pick(options, true),
  openLibrary: (options) => pick(options, false),
};
