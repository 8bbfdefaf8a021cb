import { crashService } from '@/device/crash-service';
import { environment } from '../configuration/configuration';
import { cleanReport } from './cleanReport';

export type CrashReportOptions = {
  /** Groups the reports; one without it is dropped. */
  fingerprint: readonly string[];
  level: 'error' | 'info' | 'warning';
  /** `scope` tells where in the app it happened. */
  tags: Readonly<Record<string, string>>;
  extra?: Readonly<Record<string, unknown>>;
};

/** The one way to the crash service. Never wait for it where the user waits; in development it writes to the console. */
export const captureSentryException = async ({
  error,
  options: { extra = {}, fingerprint, level, tags },
}: {
  error: unknown;
  options: CrashReportOptions;
}): Promise<void> => {
  const report = { error, extra: cleanReport(extra), fingerprint, level, tags: { ...tags } };
  if (environment.development) console.error(error, report);
  else await crashService.capture(report);
};
