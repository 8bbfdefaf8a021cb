import { combineReducers } from '@/services/primitives/combineReducers';
import { customerRequestsReducer } from './customerRequestsReducer';
import { merchantRequestsReducer } from './merchantRequestsReducer';

/** Each role has its own. */
export const requestsReducer = combineReducers({
  customer: customerRequestsReducer,
  merchant: merchantRequestsReducer,
});
