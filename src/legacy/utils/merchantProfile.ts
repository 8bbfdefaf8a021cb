/*
 * Derives facts from a merchant's record: whether the public profile is filled in, where a review
 * is left, and which fiscal field and working distance apply. Readers of the record turn absent
 * members into false or an empty text. The helpers for activity type and distance take the bare
 * value instead of the record.
 */
import { fields } from '../constants/fields';
import { activityTypes, workingDistances } from '../constants/merchants';
import { queryStrings } from '../routes/queryStrings';
import { buildUrl } from '../routes/urls';
import type { ReadableRecord } from '../types/ReadableRecord';
import { toInt } from './number';
import { isString } from './text';

export const hasMerchantDescription = (merchant: ReadableRecord): boolean => !!merchant.getIn(['description']);

export const hasMerchantProfilePicture = (merchant: ReadableRecord): boolean => !!merchant.getIn(['profileImage']);

/**
 * A missing count is taken as 0, and `Number` also accepts a count given as text.
 */
export const hasMerchantReviews = (merchant: ReadableRecord): boolean =>
  Number(merchant.getIn(['rating', 'reviewsCount']) ?? 0) > 0;

/**
 * Without at least one review the profile stays incomplete, however much else is filled in.
 */
export const isMerchantPublicProfileCompleted = (merchant: ReadableRecord): boolean =>
  hasMerchantDescription(merchant) && hasMerchantProfilePicture(merchant) && hasMerchantReviews(merchant);

export const isMerchantACompanyGroup = (merchant: ReadableRecord): boolean => !!merchant.getIn(['companyGroup']);

/** Where customers review the merchant: on the public profile. Empty for a merchant without one. */
export const getReviewUrl = (merchant: ReadableRecord): string => {
  const url = merchant.getIn(['links', 'tarvelino']);
  return isString(url) && url !== '' ? buildUrl({ query: { [queryStrings.LEAVE_REVIEW]: 1 }, url }) : '';
};

/**
 * An absent or unknown type is not a company, so `getIFFieldName` then chooses the tax code.
 */
export const isMerchantActivityTypeCompany = (activityType: unknown): boolean => activityType === activityTypes.COMPANY;

export const isMerchantActivityTypePrivate = (activityType: unknown): boolean => activityType === activityTypes.PRIVATE;

/** The field of the fiscal identifier. */
export const getIFFieldName = (activityType: unknown) =>
  isMerchantActivityTypeCompany(activityType) ? fields.VAT_CODE : fields.TAX_CODE;

/** In kilometres; 0 stands for no limit. */
export const getWorkingDistanceRadius = (workingDistance: string): number =>
  workingDistance === workingDistances.KM_UNLIMITED ? 0 : toInt(workingDistance);

/**
 * Gives a message key, not a finished text, and the key for a limited distance does not carry the
 * figure.
 */
export const getWorkingDistanceLabel = (workingDistance: string): string =>
  workingDistance === workingDistances.KM_UNLIMITED ? 'global.generic.distance.unlimited' : 'global.generic.distance';
