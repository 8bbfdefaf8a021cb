/*
 * A thunk that hands a failure to the crash reports: `scope` becomes a tag, `details` and the
 * state go along as extra data.
 */
import { type CrashReportOptions, captureSentryException } from '@/services/crash-reporting/captureSentryException';
import { createThunk } from '../model/createThunk';
import { getStateSnapshot } from '../model/getStateSnapshot';

type Failure = Pick<CrashReportOptions, 'fingerprint' | 'level'> & { details: unknown; error: unknown; scope: string };

/** Reports a failure together with the state in which it happened. */
export const captureException = createThunk(
  ({ details, error, fingerprint, level, scope }: Failure) =>
    ({ getState }) => {
      // Read when the thunk runs; for `ErrorHandler` that is after the fatal error was dispatched.
      const extra = { details, state: getStateSnapshot(getState()) };
      captureSentryException({ error, options: { extra, fingerprint, level, tags: { scope } } });
    },
)();
