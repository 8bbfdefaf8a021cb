import { build } from '@/device/build';
import { appName } from '@/services/configuration/configuration';
import { setupSentry as setup } from '@/services/crash-reporting/setupSentry';
import { APPLICATION_PLATFORM, APPLICATION_VERSION } from '../environment/environment';

/** Starts the crash reports with the values of this build. */
export const setupSentry = (): Promise<void> =>
  setup({
    application: appName,
    dsn: build.settings.SENTRY_DSN,
    platform: APPLICATION_PLATFORM,
    release: APPLICATION_VERSION,
  });
