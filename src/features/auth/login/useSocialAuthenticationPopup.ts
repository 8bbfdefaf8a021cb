/*
 * Opens the login popup for one social provider. The provider travels in the state, the country
 * comes from the localization, and the outcome goes straight to the caller's callbacks.
 */
import type { SocialProvider } from '@/services/session/OAuth2State';
import { useLocalization } from '../providers/localization';
import { type PopupCallbacks, useAuthenticationPopup } from './useAuthenticationPopup';

/** The same for a login with a social provider. */
export const useSocialAuthenticationPopup = ({ social, ...callbacks }: PopupCallbacks & { social: SocialProvider }) => {
  const { country } = useLocalization();
  return useAuthenticationPopup({
    ...callbacks,
    country,
    responseType: 'id_token code',
    scope: 'openid+offline',
    state: { social_login_provider: social },
  });
};
