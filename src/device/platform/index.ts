/*
 * Reads the system once, at load. Whatever isn't Android counts as iOS and gets no `apiLevel`.
 */
import { Platform as Native } from 'react-native';
import type { Platform } from './types';

export const platform: Platform = {
  hasWindow: typeof window !== 'undefined',
  ...(Native.OS === 'android'
    ? { os: 'android', osVersion: Native.constants.Release, apiLevel: Native.Version }
    : { os: 'ios', osVersion: String(Native.Version) }),
};
