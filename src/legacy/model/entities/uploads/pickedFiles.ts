import { files } from '@/device/files';
import { mimeTypes } from './fileTypes';

export type PickedFile = {
  file: { name: string; size: number; type: string };
  /** Where it lies on the device. */
  path: string;
};

/** A picked file, ready to be uploaded. */
export type SelectedFile = PickedFile & {
  /** Its content as a data URL. */
  source: string;
};

type PickedImage = { filename?: string | null; mime: string; path: string; size: number };
type PickedDocument = { name: string; size: number; uri: string };

export const getFilesFromImagePickerResponse = ({ filename, mime, path, size }: PickedImage): PickedFile => ({
  file: { name: filename ?? path.slice(path.lastIndexOf('/') + 1), size, type: mime },
  path,
});

/** The document picker offers PDF files only. */
export const getFilesFromFilePickerResponse = ({ name, size, uri }: PickedDocument): PickedFile => ({
  file: { name, size, type: mimeTypes.PDF },
  path: uri,
});

/** Adds the content. Read only what is going to be sent: a few large files fill a phone's memory. */
export const readPickedFile = async ({ file, path }: PickedFile): Promise<SelectedFile> => ({
  file,
  path,
  source: `data:${file.type};base64,${await files.readBase64(path)}`,
});
