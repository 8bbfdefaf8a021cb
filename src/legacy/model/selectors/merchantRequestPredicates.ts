import { findByPropIn } from '../../constants/finders';
import { getPath } from '../../routes/getPath';
import { type DateInput, isAfter, isBeforeOrEqual } from '../../utils/date';
import type { MerchantRequest } from '../entities/requests/merchantRequestsReducer';
import { JUST_EXPIRING_HOURS_LIMIT } from '../entities/requests/requestVocabulary';
import { dialogIds } from '../slices/dialogVocabulary';
import { getDialogId } from './getDialogId';
import { isComplete, isDeleted, isExpired, isHired, type RequestLike } from './requestPredicates';

/** Whether a merchant can no longer quote the request. */
export const isLost = (request: RequestLike): boolean =>
  isExpired(request) || isComplete(request) || isDeleted(request) || isHired(request);

export const isJustExpiring = (expiresIn: number): boolean => expiresIn < JUST_EXPIRING_HOURS_LIMIT * 60 * 60;

const isOpenNeighbour = (request: RequestLike, other: RequestLike): boolean =>
  other.get('uuid') !== request.get('uuid') && !isLost(other);

const expiryOf = (request: RequestLike) => request.get('expiresAt') as DateInput;

/** Finds the open requests that expire no later than this one. */
export const findByPrev =
  (request: RequestLike) =>
  (other: RequestLike): boolean =>
    isOpenNeighbour(request, other) && isBeforeOrEqual(expiryOf(other), expiryOf(request));

/** Finds the open requests that expire later than this one. */
export const findByNext =
  (request: RequestLike) =>
  (other: RequestLike): boolean =>
    isOpenNeighbour(request, other) && isAfter(expiryOf(other), expiryOf(request));

/** Gives the merchant's quote itself, or nothing. */
export const isQuotedByMerchant = (merchant: { get(name: 'id'): string }) => (request: MerchantRequest) =>
  request.get('quotes').find(findByPropIn(['merchant', 'id'], merchant.get('id')));

export const getLostRequestDialogId = (request: RequestLike): string =>
  getDialogId(dialogIds.LOST_REQUEST)(request.get('uuid') as string | undefined);

/** The merchant's requests, told which one is gone. */
export const getLostRequestPath = (request: RequestLike): string =>
  getPath('DASHBOARD.MERCHANT.REQUESTS', { query: { lostRequest: request.get('uuid') } });
