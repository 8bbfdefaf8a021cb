import { build } from '@/device/build';
import { crashService } from '@/device/crash-service';
import { environment, environmentName } from '../configuration/configuration';
import { configureScope } from './configureScope';

/** Addresses of scripts from a host or from one below it. */
const scriptsOf = (host: string): RegExp => new RegExp(`^https?://([\\w-]+\\.)*${host.replaceAll('.', '\\.')}([:/]|$)`);

type Event = Record<string, unknown>;

/** Only what somebody reported on purpose has a fingerprint; what the kit catches by itself stays here. */
const keepReported = (event: Event): Event | null => {
  if (Array.isArray(event.fingerprint) && event.fingerprint.length > 0) return event;
  if (environment.development) console.warn('Missing fingerprint on event', event);
  return null;
};

/** Starts the crash reports of the app. */
export const setupSentry = async ({
  application,
  dsn,
  platform,
  release,
}: {
  application: string;
  dsn: string;
  platform: string;
  release: string;
}): Promise<void> => {
  crashService.init({
    beforeSend: keepReported,
    debug: environment.development,
    denyUrls: build.settings.SENTRY_DENIED_HOSTS.split(',').filter(Boolean).map(scriptsOf),
    dsn,
    environment: environmentName,
    ignoreErrors: [/Loading chunk/],
    maxBreadcrumbs: 10,
    release,
  });
  configureScope((scope) => {
    scope.setTag('application', application);
    scope.setTag('platform', platform);
    scope.setTag('role', 'GUEST');
  });
};
