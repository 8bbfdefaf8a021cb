import { fonts } from '@/device/fonts';
import { hydrateLegacyAuthentication } from '@/legacy/api/hydrateLegacyAuthentication';
import { setupSentry } from '@/legacy/crash-reporting/setupSentry';
import { setupSnowplow } from '@/legacy/tracking/setupSnowplow';
import { noop } from '@/services/primitives/noop';

/** Starts what runs beside the first screens. None of it keeps the app from starting, whatever becomes of it. */
export const startUp = (): void => {
  for (const start of [setupSnowplow, setupSentry, hydrateLegacyAuthentication, fonts.load]) start().catch(noop);
};
