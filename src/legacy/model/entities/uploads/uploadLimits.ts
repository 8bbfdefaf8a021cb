/*
 * Sets how large a file of each category may be, in bytes and in megabytes, and how large its
 * thumbnail is drawn. Bank receipts and invoices have a size limit but no thumbnail.
 */
import { bytesToMB } from '../../../utils/number';
import { mapObjectValues } from '../../../utils/record';
import { categories, type UploadCategory } from './uploadVocabulary';

/**
 * 1024 * 1024, so a limit of 8 comes to 8388608 bytes.
 */
const MEGABYTE = 1048576;

/** In bytes. */
export const maxSize: Readonly<Record<UploadCategory, number>> = {
  [categories.BANK_RECEIPT]: 8 * MEGABYTE,
  [categories.INVOICE]: 8 * MEGABYTE,
  [categories.MERCHANT_GALLERY_IMAGES]: 8 * MEGABYTE,
  [categories.MERCHANT_ID_DOCUMENT]: 10 * MEGABYTE,
  [categories.MERCHANT_PROFILE_IMAGE]: 8 * MEGABYTE,
  [categories.MESSAGE]: 20 * MEGABYTE,
};

/**
 * Derived from `maxSize`, so that the two can't drift apart.
 */
export const maxSizeMB = mapObjectValues(maxSize)(bytesToMB) as Readonly<Record<UploadCategory, number>>;

/**
 * `square(100, 80)` is 100 by 100, and 80 by 80 under `small`.
 */
const square = (side: number, small: number) => ({
  height: side,
  small: { height: small, width: small },
  width: side,
});

/** Thumbnail sizes, `small` for small windows. */
export const dimensions = {
  [categories.MERCHANT_ID_DOCUMENT]: square(100, 80),
  [categories.MERCHANT_PROFILE_IMAGE]: square(120, 96),
  [categories.MERCHANT_GALLERY_IMAGES]: square(120, 80),
  [categories.MESSAGE]: square(100, 75),
} as const;
