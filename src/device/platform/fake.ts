import { settable } from '../../testing/fakes';
import type { Platform } from './types';

/** Tests write to it: `platform.os = 'ios'`. */
export const platform: Platform = settable(() => ({
  os: 'android',
  osVersion: '15',
  apiLevel: 35,
  hasWindow: true,
}));
