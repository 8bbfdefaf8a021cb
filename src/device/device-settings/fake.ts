/*
 * Answers both requests for a settings page with a resolved promise and opens nothing.
 */
import { type Fake, operation } from '../../testing/fakes';
import type { DeviceSettings } from './types';

export const deviceSettings: Fake<DeviceSettings> = {
  openApp: operation(async () => undefined),
  openNotifications: operation(async () => undefined),
};
