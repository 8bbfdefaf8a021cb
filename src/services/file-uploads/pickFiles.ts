/*
 * Opens the device's pickers and turns what they return into PickedFiles with their content as a
 * data URL. Both ways pass through withinLimits before anything is read, so files that are too
 * large or too many never have their content loaded. The contents are read at the same time but
 * keep the order of the choice, and one that can't be read makes the whole pick reject.
 */
import { documentPicker } from '@/device/document-picker';
import { files } from '@/device/files';
import { mediaPicker } from '@/device/media-picker';
import type { MediaPickerOptions, PickedMedia } from '@/device/media-picker/types';
import { platform } from '@/device/platform';
import type { Source } from './askForAccess';
import type { PickedFile } from './PickedFile';
import { readFile } from './readFile';

export type Limits = {
  /** Largest number of files. */
  max: number;
  /** Largest size of a file, in bytes. */
  maxSize: number;
  /**
   * Called at most once for each pick, however many files are too large.
   */
  onTooLarge: () => void;
};

/**
 * A file of exactly maxSize passes. Files beyond max are cut off without a report.
 */
const withinLimits = <File extends { size: number }>(picked: readonly File[], { max, maxSize, onTooLarge }: Limits) => {
  const small = picked.filter(({ size }) => size <= maxSize);
  if (small.length < picked.length) onTooLarge();
  return small.slice(0, max);
};

/** iPhones hand over pictures as JPEG, under the name of the original. */
const nameOf = ({ filename, path }: PickedMedia): string => {
  // A path without a slash is taken whole, since lastIndexOf then gives -1 and the slice starts at
  // 0.
  const name = filename || path.slice(path.lastIndexOf('/') + 1);
  return platform.os === 'ios' ? name.replace(/\.[^.]*$/, '.jpg') : name;
};

type MediaChoice = { source: Source; kind: 'photo' | 'video'; crop?: MediaPickerOptions['crop'] };

export const pickMedia = async ({ source, ...choice }: MediaChoice, limits: Limits): Promise<PickedFile[]> => {
  // The function is called apart from its object, so neither of the two may rely on "this".
  const open = source === 'camera' ? mediaPicker.openCamera : mediaPicker.openLibrary;
  const picked = await open({ ...choice, forceJpeg: true, multiple: limits.max > 1, withData: false });
  return Promise.all(
    withinLimits(picked, limits).map(async (media) => {
      const content = await files.readBlob(media.path);
      return { dataUrl: await readFile(content), mimeType: media.mime, name: nameOf(media), size: content.size };
    }),
  );
};

/** The types that the device's file browser can look for; others leave its choice as it is. */
const documentTypes = ['image/*', 'video/*', 'application/pdf'];

/** Null when the user leaves. */
export const pickDocuments = async (accepted: readonly string[], limits: Limits): Promise<PickedFile[] | null> => {
  const types = accepted.filter((type) => documentTypes.includes(type));
  const picked = await documentPicker.pick({ multiple: limits.max > 1, types });
  if (!picked) return null;
  return Promise.all(
    withinLimits(picked, limits).map(async ({ name, size, type, uri }) => ({
      dataUrl: await readFile(await files.readBlob(uri)),
      mimeType: type,
      name,
      size,
    })),
  );
};
