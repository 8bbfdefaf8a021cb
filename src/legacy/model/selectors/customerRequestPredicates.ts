import { type DateInput, isAfter, moment } from '../../utils/date';
import type { CustomerRequestModel } from '../entities/requests/CustomerRequestModel';
import { hasQuotes, isDeleted, isExpired, isHired, isRejected, type RequestLike } from './requestPredicates';

/** Whether the customer can't expect anything of the request any more. */
export const isLost = (request: RequestLike): boolean =>
  isRejected(request) || isDeleted(request) || (isExpired(request) && !hasQuotes(request));

const getTrigger = (request: CustomerRequestModel) =>
  request.getIn(['hiredFlow', 'triggerAt']) as DateInput | undefined;

/** Whether it is time to ask the customer about the hiring. */
export const filterByActiveHiredFlow = (request: CustomerRequestModel): boolean => {
  const triggerAt = getTrigger(request);
  return !isLost(request) && hasQuotes(request) && Boolean(triggerAt && isAfter(moment(), triggerAt));
};

export const hasCompletedHireFlow = (request: CustomerRequestModel): boolean =>
  !isLost(request) && isHired(request) && !getTrigger(request);
