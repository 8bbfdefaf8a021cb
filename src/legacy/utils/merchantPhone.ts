/*
 * Answers yes-or-no questions about a merchant's phone from its type and its verification status.
 * The predicates rest on two comparisons that tolerate an absent phone. `canBeVerified` works by
 * exclusion from the others.
 */
import { merchantPhoneTypes, merchantPhoneVerificationStatuses } from '../constants/merchantPhones';
import type { ReadableRecord } from '../types/ReadableRecord';

/** A merchant's phone record. Without one, nothing holds of it. */
type Phone = Pick<ReadableRecord, 'get'> | undefined;

/**
 * Without a phone the optional chaining yields undefined, which equals no status, so the result is
 * false.
 */
const hasStatus = (phone: Phone, status: string) => phone?.get('verificationStatus') === status;
const hasType = (phone: Phone, type: string) => phone?.get('type') === type;

export const isVerified = (phone: Phone): boolean => hasStatus(phone, merchantPhoneVerificationStatuses.VERIFIED);

export const isPending = (phone: Phone): boolean => hasStatus(phone, merchantPhoneVerificationStatuses.PENDING);

/** Also when nobody knows what kind of number it is. */
export const isRejected = (phone: Phone): boolean =>
  hasType(phone, merchantPhoneTypes.UNKNOWN) || hasStatus(phone, merchantPhoneVerificationStatuses.REJECTED);

/** Toll-free numbers count, too. */
export const isLandline = (phone: Phone): boolean =>
  hasType(phone, merchantPhoneTypes.LANDLINE) || hasType(phone, merchantPhoneTypes.TOLL_FREE);

export const isMobile = (phone: Phone): boolean => hasType(phone, merchantPhoneTypes.MOBILE);

/**
 * The test for undefined is needed because the three negations would all hold without a phone. A
 * phone that has neither type nor status passes.
 */
export const canBeVerified = (phone: Phone): boolean =>
  phone !== undefined && !isVerified(phone) && !isRejected(phone) && !isLandline(phone);
