/*
 * Lists the file types the app knows and derives from that one table the extension shown for a
 * type and the types allowed for each upload category.
 */
import { categories } from './uploadVocabulary';

/**
 * The keys matter too: in lower case they become the extensions, so 'image/jpeg' gives 'jpeg' and
 * 'image/jpg' gives 'jpg'. Two keys with the same type would leave only the later one there.
 */
export const mimeTypes = {
  DOC: 'application/msword',
  GIF: 'image/gif',
  JPEG: 'image/jpeg',
  JPG: 'image/jpg',
  ODS: 'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  ODT: 'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  PDF: 'application/pdf',
  PNG: 'image/png',
  TIFF: 'image/tiff',
  TXT: 'text/plain',
  XLS: 'application/vnd.ms-excel',
} as const;

export type MimeType = (typeof mimeTypes)[keyof typeof mimeTypes];

/** What is written under a file, by its type. */
export const extensions = Object.fromEntries(
  Object.entries(mimeTypes).map(([name, type]) => [type, name.toLowerCase()]),
) as Readonly<Record<MimeType, string>>;

/**
 * GIF and TIFF are not among the pictures, though messages accept them.
 */
export const imageMimeTypes: readonly MimeType[] = [mimeTypes.JPG, mimeTypes.JPEG, mimeTypes.PNG];

/**
 * The picture types and PDF.
 */
const documentMimeTypes: readonly MimeType[] = [mimeTypes.JPEG, mimeTypes.JPG, mimeTypes.PDF, mimeTypes.PNG];

/** Nobody picks invoices, so they have no entry. */
export const allowedMimeTypes = {
  [categories.MERCHANT_GALLERY_IMAGES]: imageMimeTypes,
  [categories.MERCHANT_PROFILE_IMAGE]: imageMimeTypes,
  [categories.MERCHANT_ID_DOCUMENT]: documentMimeTypes,
  [categories.BANK_RECEIPT]: documentMimeTypes,
  [categories.MESSAGE]: Object.values(mimeTypes) as readonly MimeType[],
} as const;
