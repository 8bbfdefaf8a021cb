import { type Variant, variants } from './uploadVocabulary';

type UploadLike = { getIn(path: readonly string[]): unknown };

/** The address of a picture in that size, or else of the file as it was uploaded. The path of an upload alone has none. */
export const getSource = (
  upload: UploadLike | string | null | undefined,
  variant: Variant = variants.M,
): string | undefined => {
  if (!upload || typeof upload === 'string') return undefined;
  return (upload.getIn(['urls', variant]) ?? upload.getIn(['urls', variants.SOURCE])) as string | undefined;
};
