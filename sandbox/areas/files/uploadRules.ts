/*
 * Holds the lists and limits that the upload routes build their readers and checks from. Nothing
 * is enforced here.
 */
import type { MimeType } from '../../data/types/files.ts';

/**
 * 8 of these are 8,388,608 bytes and 20 are 20,971,520. A file of exactly the limit passes, since
 * the check refuses only larger ones.
 */
const mebibyte = 2 ** 20;
/**
 * Kinds are compared as exact strings, so both spellings of JPEG need an entry.
 */
const images = ['image/jpeg', 'image/jpg', 'image/png'] as const;
const imagesAndPdf = [...images, 'application/pdf'] as const;

/** What may be sent straight to the store of files, by purpose. */
export const storeRules: Readonly<Record<string, { mimeTypes: readonly MimeType[]; maxSize: number }>> = {
  business_image: { mimeTypes: images, maxSize: 8 * mebibyte },
  category_image: { mimeTypes: images, maxSize: 8 * mebibyte },
  interview_image: { mimeTypes: images, maxSize: 8 * mebibyte },
  merchant_gallery_images: { mimeTypes: images, maxSize: 8 * mebibyte },
  merchant_profile_image: { mimeTypes: images, maxSize: 20 * mebibyte },
  message: { mimeTypes: imagesAndPdf, maxSize: 20 * mebibyte },
  request_attachment: { mimeTypes: imagesAndPdf, maxSize: 20 * mebibyte },
  subscription_category_image: { mimeTypes: images, maxSize: 8 * mebibyte },
  tag_image: { mimeTypes: images, maxSize: 8 * mebibyte },
};

/** What the older way of uploading is for. */
export const olderCategories = [
  'bank_receipt',
  'invoice',
  'merchant_gallery_images',
  'merchant_identitydocument',
  'merchant_profile_image',
  'message',
] as const;

/**
 * This list is wider than the store rules: for a presigned upload `image/gif` gets through the
 * reader and is then refused with 422 by the rule of its category.
 */
export const mimeTypes: readonly MimeType[] = [
  'application/msword',
  'application/pdf',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'image/gif',
  'image/jpeg',
  'image/jpg',
  'image/png',
  'text/plain',
];
