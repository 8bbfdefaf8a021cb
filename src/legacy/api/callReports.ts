/*
 * Decides which failed calls are worth a report, and sends reports through
 * `captureSentryException`: refused requests as warnings, unreadable answers as errors. Neither
 * log function consults `shouldBadRequestBeLogged`, so that check is up to the caller.
 */
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { cleanReport } from '@/services/crash-reporting/cleanReport';
import { logsBlacklist } from '../crash-reporting/logsBlacklist';
import { weAreInStaging } from '../environment/environment';
import type { ApiResponse } from './ApiResponse';
import { isServerError } from './errorAnswers';

/** Of a call, a report never holds the body, and of its address only the pattern: all its failures form one group. */
type FailedCall = {
  endpoint: string;
  method: string;
  params: Readonly<Record<string, unknown>> | undefined;
  response: ApiResponse;
};

/**
 * A 404 counts unless it is blacklisted; a 503 doesn't, nor does an answer without a status. A
 * call that never reached the server is left out too, since `fetch` answers it with 500.
 */
export const shouldBadRequestBeLogged = ({ ok, status }: ApiResponse): boolean =>
  !ok && Boolean(status) && !isServerError(status) && !logsBlacklist.includes(Number(status));

export const logBadRequest = ({ endpoint, method, params = {}, response }: FailedCall): void => {
  captureSentryException({
    error: new Error(`API bad request on ${method} ${endpoint}`),
    options: {
      extra: { endpoint, method, params, response },
      fingerprint: ['response', method, endpoint],
      level: 'warning',
      tags: { scope: 'api' },
    },
  });
};

export const logBadResponsePayload = ({
  endpoint,
  error,
  method,
  params,
  response,
}: FailedCall & { error: string }): void => {
  const message = `API bad response from ${method} ${endpoint}`;
  // In development the report itself goes to the console.
  if (weAreInStaging) console.error(message, cleanReport({ error }));
  // Without `params` the extras have no such field, whereas `logBadRequest` sends an empty record.
  captureSentryException({
    error: new Error(message),
    options: {
      extra: { endpoint, error, method, response, ...(params && { params }) },
      fingerprint: ['payload', method, endpoint],
      level: 'error',
      tags: { scope: 'api' },
    },
  });
};
