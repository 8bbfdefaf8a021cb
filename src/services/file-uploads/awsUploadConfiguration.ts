/**
 * Holds, for each type of upload, which files are accepted, how large one may be and how many
 * there may be. uploadFileToS3 looks up the types and the size here before it sends anything. The
 * record must have an entry for every UploadType, so a new type doesn't compile until it has
 * limits.
 */
export type UploadLimits = {
  allowedMimeTypes: readonly string[];
  /** How many files may be picked at once. */
  maxBatchSize: number;
  /** Of one file, in bytes. */
  maxSize: number;
  /** How many files there may be in all. */
  maxTotalSize: number;
};

export type UploadType =
  | 'business_image'
  | 'category_image'
  | 'interview_image'
  | 'merchant_gallery_images'
  | 'merchant_profile_image'
  | 'message'
  | 'request_attachment'
  | 'subscription_category_image'
  | 'tag_image';

const MiB = 1024 * 1024;
const images = ['image/jpeg', 'image/jpg', 'image/png'];
const imagesAndPdf = [...images, 'application/pdf'];
const oneImage: UploadLimits = { allowedMimeTypes: images, maxBatchSize: 1, maxSize: 8 * MiB, maxTotalSize: 1 };

/**
 * What follows a spread replaces the shared value, so the order within an entry matters: the
 * gallery takes 5 pictures at a time and 10 in all, but keeps the 8 MiB for each.
 */
export const awsUploadConfiguration: Readonly<Record<UploadType, UploadLimits>> = {
  business_image: oneImage,
  category_image: oneImage,
  interview_image: oneImage,
  merchant_gallery_images: { ...oneImage, maxBatchSize: 5, maxTotalSize: 10 },
  merchant_profile_image: { ...oneImage, maxSize: 20 * MiB },
  message: { allowedMimeTypes: imagesAndPdf, maxBatchSize: 5, maxSize: 20 * MiB, maxTotalSize: 5 },
  request_attachment: { allowedMimeTypes: imagesAndPdf, maxBatchSize: 4, maxSize: 20 * MiB, maxTotalSize: 4 },
  subscription_category_image: oneImage,
  tag_image: oneImage,
};
