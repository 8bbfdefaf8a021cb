import { isLeft, pipe } from '@/services/codecs/either';
import { handleApiError } from '@/services/rest-api/handleApiError';
import { post, withBody } from '@/services/rest-api/request';
import { useApiUrl } from '../providers/localization';

/** Gives the operation that posts a record to the country's server. A failure is reported and handed back. */
const useAccountRequest = <Fields extends object>(path: string) => {
  const apiUrl = useApiUrl();
  return async (fields: Fields) => {
    const endpoint = apiUrl(path);
    const result = await pipe(post, withBody({ ...fields }))(endpoint)();
    if (isLeft(result)) handleApiError({ endpoint, error: result.left, method: 'POST' });
    return result;
  };
};

export type EmailFields = { email: string };

/** Has a link sent that logs its reader in. */
export const useMagicLinkRequest = () => useAccountRequest<EmailFields>('/api/v1/users/magic-link');

/** Has a link sent that leads to the page for a new password. */
export const useForgotPasswordRequest = () => useAccountRequest<EmailFields>('/api/v1/users/forgot-password');

/** Sets a new password for whoever the link's token belongs to. */
export const useResetPasswordRequest = () =>
  useAccountRequest<{ password: string; token?: string }>('/api/v1/users/reset-password');
