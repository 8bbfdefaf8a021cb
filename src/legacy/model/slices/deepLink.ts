import { createReducer } from '../createReducer';

export const DEEPLINK_SET = 'DEEPLINK_SET';
export const DEEPLINK_UNSET = 'DEEPLINK_UNSET';

export const setDeepLink = (deepLink: string) => ({ type: DEEPLINK_SET, payload: { deepLink } });
export const unsetDeepLink = () => ({ type: DEEPLINK_UNSET });

/** A link that waits for the screens to be ready; empty when there is none. */
export const deepLinkReducer = createReducer<string>('', {
  [DEEPLINK_SET]: (_, { deepLink }: { deepLink: string }) => deepLink,
  [DEEPLINK_UNSET]: () => '',
});
