import { NATIVE_APP_LOADING_SET } from '@/legacy/model/slices/loading';

/** Whether the loading modal covers the whole app. The hidden autologin frame lives in it. */
export const setNativeAppLoading = (loading: boolean) => ({ type: NATIVE_APP_LOADING_SET, payload: { loading } });
