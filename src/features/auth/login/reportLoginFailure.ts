import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { errors } from '../errors';

/** The user's own mistakes, and what is reported where it happens. */
const expected: readonly string[] = [
  errors.accountNotFound,
  errors.authorizationCodeExchangeInternalServerError,
  errors.internalServerError,
  errors.missingAuthorizationCodeInQueryParams,
  errors.missingIdTokenInQueryParams,
  errors.nonceMismatch,
  errors.userDidNotLeaveConsent,
  errors.userNotFound,
];

/** Reports a code with which somebody was sent back to the login page. */
export const reportLoginFailure = ({ authMethod = 'unknown', error }: { authMethod?: string; error: string }): void => {
  if (expected.includes(error)) return;
  captureSentryException({
    error: new Error(`Login failed: ${error}`),
    options: { extra: { authMethod }, fingerprint: ['auth', error], level: 'error', tags: { scope: 'auth' } },
  });
};
