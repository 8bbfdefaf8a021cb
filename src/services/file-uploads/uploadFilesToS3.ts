import type { PickedFile } from './PickedFile';
import { type Upload, type UploadResult, uploadFileToS3 } from './uploadFileToS3';

/** Uploads one file after another; one that fails doesn't stop the next. */
export const uploadFilesToS3 = async ({
  files,
  ...upload
}: Omit<Upload, 'file'> & { files: readonly PickedFile[] }): Promise<UploadResult[]> => {
  const results: UploadResult[] = [];
  for (const file of files) results.push(await uploadFileToS3({ ...upload, file })());
  return results;
};
