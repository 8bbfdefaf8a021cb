import { build } from '@/device/build';
import type { Platform } from './types';

/** Plays a phone of today. */
export const platform: Platform = {
  hasWindow: typeof window !== 'undefined',
  ...(build.target === 'ios' ? { os: 'ios', osVersion: '26.0' } : { os: 'android', osVersion: '16', apiLevel: 36 }),
};
