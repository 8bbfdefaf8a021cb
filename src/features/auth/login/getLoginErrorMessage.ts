/*
 * Chooses the text for a failed login by its error code. Three codes have a message of their own,
 * and every other one, known or not, gets the generic message.
 */
import type { t } from '@/services/codecs/t';
import type { Message } from '@/services/localization/translate';
import type { authMethodCodec } from '@/services/session/OAuth2State';
import { errors } from '../errors';

export type AuthMethod = t.TypeOf<typeof authMethodCodec>;

const providers: Readonly<Record<AuthMethod, string>> = {
  facebook_social_login: 'Facebook',
  google_social_login: 'Google',
};

/** What the login page tells the user about a failed attempt. */
export const getLoginErrorMessage = ({ authMethod, error }: { authMethod?: AuthMethod; error: string }): Message => {
  // Fills the provider's name into the social messages: google_social_login gives 'Google'.
  // Without a method the value is undefined, and the message still gets its id.
  const values = { social: authMethod && providers[authMethod] };
  if (error === errors.accountNotFound) return { id: 'login.error.socials.accountNotFound', values };
  if (error === errors.userDidNotLeaveConsent) return { id: 'login.error.socials.userDidNotLeaveConsent', values };
  if (error === errors.userNotFound) return { id: 'login.error.alert.invalidEmailOrPassword' };
  return { id: 'login.error.alert.generic' };
};
