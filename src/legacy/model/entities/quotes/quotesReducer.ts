import { combineReducers } from '@/services/primitives/combineReducers';
import { customerQuotesReducer } from './customerQuotesReducer';
import { merchantQuotesReducer } from './merchantQuotesReducer';

/** Each role has its own. */
export const quotesReducer = combineReducers({ customer: customerQuotesReducer, merchant: merchantQuotesReducer });
