import { files } from '@/device/files';
import { mimeTypes } from './fileTypes';

/** A picked file, ready to be uploaded. */
export type SelectedFile = {
  file: { name: string; size: number; type: string };
  /** Where it lies on the device. */
  path: string;
  /** Its content as a data URL. */
  source: string;
};

type PickedImage = { data: string; filename?: string | null; mime: string; path: string; size: number };
type PickedDocument = { name: string; size: number; uri: string };

const toDataUrl = (type: string, base64: string) => `data:${type};base64,${base64}`;

export const getFilesFromImagePickerResponse = ({ data, filename, mime, path, size }: PickedImage): SelectedFile => ({
  file: { name: filename ?? path.slice(path.lastIndexOf('/') + 1), size, type: mime },
  path,
  source: toDataUrl(mime, data),
});

/** The document picker offers PDF files only. */
export const getFilesFromFilePickerResponse = async ({ name, size, uri }: PickedDocument): Promise<SelectedFile[]> => [
  {
    file: { name, size, type: mimeTypes.PDF },
    path: uri,
    source: toDataUrl(mimeTypes.PDF, await files.readBase64(uri)),
  },
];
