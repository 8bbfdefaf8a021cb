import { type Variant, variants } from './uploadVocabulary';

type UploadLike = { getIn(path: readonly string[]): unknown };

/** The address of a picture in that size, or else of the file as it was uploaded. */
export const getSource = (upload: UploadLike | null | undefined, variant: Variant = variants.M): string | undefined =>
  (upload?.getIn(['urls', variant]) ?? upload?.getIn(['urls', variants.SOURCE])) as string | undefined;
