import { getPath } from '../../routes/getPath';
import { dialogIds, dialogSteps } from '../slices/dialogVocabulary';
import { getDialogId } from './getDialogId';
import { isHired, type RequestLike } from './requestPredicates';

/** Each takes the id of a request. */
export const getHiredFlowDialogId = getDialogId(dialogIds.HIRED_FLOW);
export const getRequestDeleteDialogId = getDialogId(dialogIds.DELETE_REQUEST);
export const getRequestDetailsDialogId = getDialogId(dialogIds.REQUEST_DETAILS);

/** Where the questions about the hiring begin. */
export const getHiredFlowDialog = (request: RequestLike) => ({
  id: getHiredFlowDialogId(request.get('id') as string | undefined),
  step: isHired(request) ? dialogSteps.HIRED_FLOW.LEAVE_A_REVIEW : dialogSteps.HIRED_FLOW.HAVE_YOU_HIRED,
});

/** Leaves the screen of a request that is over. */
export const handleInactiveRequest = (history: { replace(path: string): void }) => (): void =>
  history.replace(getPath('DASHBOARD.CUSTOMER.REQUESTS'));
