/** What an upload is for; the server keeps each kind in its own place. */
export const categories = {
  BANK_RECEIPT: 'bank_receipt',
  INVOICE: 'invoice',
  MERCHANT_GALLERY_IMAGES: 'merchant_gallery_images',
  MERCHANT_ID_DOCUMENT: 'merchant_identitydocument',
  MERCHANT_PROFILE_IMAGE: 'merchant_profile_image',
  MESSAGE: 'message',
} as const;

export type UploadCategory = (typeof categories)[keyof typeof categories];

/** The server needs a while to prepare files of these categories. */
export const legacyUploadCategories: readonly UploadCategory[] = [
  categories.BANK_RECEIPT,
  categories.INVOICE,
  categories.MERCHANT_GALLERY_IMAGES,
  categories.MERCHANT_ID_DOCUMENT,
  categories.MERCHANT_PROFILE_IMAGE,
];

export const isLegacyUploadFlow = (category: UploadCategory): boolean => legacyUploadCategories.includes(category);

/** The kinds of record that an upload can belong to. */
export const morphTypes = {
  BANK_RECEIPT: 'BANK_RECEIPT',
  INVOICE: 'INVOICE',
  MERCHANT_GALLERY_IMAGES: 'MERCHANT_GALLERY_IMAGES',
  MERCHANT_ID_DOCUMENT: 'MERCHANT_IDENTITYDOCUMENT',
  MERCHANT_PROFILE_IMAGE: 'MERCHANT_PROFILE_IMAGE',
  MESSAGE: 'MESSAGE',
  QUOTE_DRAFT: 'QUOTE_DRAFT',
  QUOTE_TEMPLATE: 'QUOTE_TEMPLATE',
  TAXONOMY: 'TAXONOMY',
} as const;

export type MorphType = (typeof morphTypes)[keyof typeof morphTypes];

export const nativeMediaTypes = { PHOTO: 'photo' } as const;

/** How a picture fills its frame. */
export const resizeModes = { CONTAIN: 'contain', COVER: 'cover' } as const;

export const sources = { CAMERA: 'CAMERA', PHOTO_LIBRARY: 'PHOTO_LIBRARY' } as const;

/** The sizes in which the server offers a picture. */
export const variants = { L: 'l', M: 'm', S: 's', SOURCE: 'source', XL: 'xl', XS: 'xs' } as const;

export type Variant = (typeof variants)[keyof typeof variants];

/** How many files one selection may hold. */
export const maxBatchSize = 5;
