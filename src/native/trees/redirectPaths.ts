import type { RootState } from '@/legacy/model/RootState';

/** Where the next tree of screens has to go first. It waits in the store, as the present tree is about to vanish. */

export const setConsumerRedirectPath = (path: string) => ({ type: 'CONSUMER_REDIRECT_PATH_SET', payload: path });
export const clearConsumerRedirectPath = () => ({ type: 'CONSUMER_REDIRECT_PATH_CLEAR' });
export const consumerRedirectPathSelector = () => (state: RootState) => state.get('consumerRedirectPath');

export const setMerchantRedirectPath = (path: string) => ({ type: 'MERCHANT_REDIRECT_PATH_SET', payload: path });
export const clearMerchantRedirectPath = () => ({ type: 'MERCHANT_REDIRECT_PATH_CLEAR' });
export const merchantRedirectPathSelector = () => (state: RootState) => state.get('merchantRedirectPath');
