/*
 * Works out which parts of a merchant's verification are open and how insistently to ask for them.
 * One check covers the phone and one the fiscal identifier, and both feed the question of need as
 * well as the alert mode. The alert also requires a counter that is not zero, so a merchant can
 * need verification and still get the light mode.
 */
import { merchantPhoneVerificationStatuses } from '../constants/merchantPhones';
import {
  type MerchantVerificationProcessStatus,
  merchantVerificationModes,
  merchantVerificationProcessStatuses as statuses,
} from '../constants/merchants';
import type { ReadableRecord } from '../types/ReadableRecord';

/**
 * Without a verification process the status is undefined and matches none of those asked for.
 */
const hasStatus = (merchant: ReadableRecord, status: MerchantVerificationProcessStatus): boolean =>
  merchant.getIn(['verificationProcess', 'status']) === status;

export const isMerchantVerificationStatusInvalidData = (merchant: ReadableRecord) =>
  hasStatus(merchant, statuses.INVALID_DATA);
export const isMerchantVerificationStatusMissingInfo = (merchant: ReadableRecord) =>
  hasStatus(merchant, statuses.MISSING_INFO);
export const isMerchantVerificationStatusPending = (merchant: ReadableRecord) => hasStatus(merchant, statuses.PENDING);
export const isMerchantVerificationStatusVerified = (merchant: ReadableRecord) =>
  hasStatus(merchant, statuses.VERIFIED);
export const isMerchantVerificationStatusWaitingForInfo = (merchant: ReadableRecord) =>
  hasStatus(merchant, statuses.WAITING_FOR_INFO);

/**
 * A missing phone gives undefined here and so counts as not verified.
 */
const isPhoneVerified = (merchant: ReadableRecord): boolean =>
  merchant.getIn(['phone', 'verificationStatus']) === merchantPhoneVerificationStatuses.VERIFIED;

/**
 * A pending process counts as settled, too. Invalid data, missing info, waiting for info and no
 * process at all leave the identifier open.
 */
const isFiscalIdentifierSettled = (merchant: ReadableRecord): boolean =>
  isMerchantVerificationStatusVerified(merchant) || isMerchantVerificationStatusPending(merchant);

/**
 * One open part is enough, and the counters play no role.
 */
export const doesMerchantNeedVerification = (merchant: ReadableRecord): boolean =>
  !isPhoneVerified(merchant) || !isFiscalIdentifierSettled(merchant);

export const isPhoneMerchantVerificationAlertMode = (merchant: ReadableRecord): boolean =>
  !!merchant.getIn(['verificationCounters', 'phone']) && !isPhoneVerified(merchant);

/** By the fiscal identifier: the tax code or the VAT number. */
export const isIFMerchantVerificationAlertMode = (merchant: ReadableRecord): boolean =>
  !!merchant.getIn(['verificationCounters', 'fiscalIdentifier']) && !isFiscalIdentifierSettled(merchant);

/**
 * With counters of 1 for a verified phone and 2 for a fiscal identifier with invalid data, only
 * the second part is in alert, and that decides for ALERT.
 */
export const getMerchantVerificationMode = (merchant: ReadableRecord) =>
  isPhoneMerchantVerificationAlertMode(merchant) || isIFMerchantVerificationAlertMode(merchant)
    ? merchantVerificationModes.ALERT
    : merchantVerificationModes.LIGHT;

export const isMerchantVerificationAlertMode = (merchant: ReadableRecord): boolean =>
  getMerchantVerificationMode(merchant) === merchantVerificationModes.ALERT;
