import type { HttpResponse } from '@/device/http/types';
import { captureSentryException } from '../crash-reporting/captureSentryException';
import { noop } from '../primitives/noop';
import type { ApiError } from './ApiError';

/** The body of a token answer holds tokens, and so may the complaint of its decoder, which quotes it. */
const describeAnswer = (endpoint: string, error: Error, { body, ...response }: HttpResponse) =>
  endpoint.endsWith('/oauth2/token') ? { response } : { error, response: { ...response, body } };

type Failure = {
  /** The whole address called. */
  endpoint: string;
  error: ApiError;
  /** Ends the login when the server, or the lack of a token, says that there is none. */
  logout?: () => void;
  method: string;
};

/** What follows from a failed call: a report, a logout, or both. */
export const handleApiError = ({ endpoint, error: failure, logout = noop, method }: Failure): void => {
  if (failure.type === 'AuthenticationError') {
    logout();
    return;
  }
  const { error } = failure;
  if (failure.type === 'RequestError') {
    captureSentryException({
      error: new Error(`API bad request on ${method} ${endpoint}`),
      options: {
        extra: { endpoint, error, method },
        fingerprint: ['response', method, endpoint],
        level: 'warning',
        tags: { scope: 'api' },
      },
    });
    return;
  }
  if (failure.response.status === 401 && !failure.hadOldToken) logout();
  captureSentryException({
    error: new Error(`API bad response from ${method} ${endpoint}`),
    options: {
      extra: { endpoint, method, ...describeAnswer(endpoint, error, failure.response) },
      fingerprint: ['payload', method, endpoint],
      level: 'error',
      tags: { scope: 'api' },
    },
  });
};
