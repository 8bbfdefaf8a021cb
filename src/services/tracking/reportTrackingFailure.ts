/*
 * Turns a tracking failure into a Sentry warning whose message joins the complaint and the reason.
 */
import { captureSentryException } from '@/services/crash-reporting/captureSentryException';

type Failure = {
  /** What failed: the beginning of the message. */
  complaint: string;
  error: unknown;
  extra?: Record<string, unknown>;
  reason: string;
  scope: 'snowplow' | 'storage';
};

export const reportTrackingFailure = ({ complaint, error, extra, reason, scope }: Failure): void => {
  const message = `${complaint} due to [${reason}]`;
  // The message is part of the fingerprint, so another reason makes another group. The original
  // error goes along in `extra`.
  captureSentryException({
    error: new Error(message),
    options: {
      extra: { ...extra, error },
      fingerprint: ['tracking', 'snowplow', message],
      level: 'warning',
      tags: { scope },
    },
  });
};
