import type { SelectedFile } from './pickedFiles';
import type { UploadCategory } from './uploadVocabulary';

/** The content of a data URL. */
export const stripBase64 = (dataUrl: string): string => dataUrl.slice(dataUrl.indexOf(',') + 1);

/** How a file is sent to the marketplace. */
export const toUploadBody = ({
  category,
  file,
  source,
}: Pick<SelectedFile, 'file' | 'source'> & { category: UploadCategory }) => ({
  content: stripBase64(source),
  destination: { category },
  mimeType: file.type,
  name: file.name,
  size: file.size,
});
