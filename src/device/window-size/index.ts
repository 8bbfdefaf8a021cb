/*
 * Asks `Dimensions` anew at each call, so no size is kept here that could grow stale.
 */
import { Dimensions } from 'react-native';
import type { WindowSize } from './types';

const sizeOf = (name: 'window' | 'screen') => {
  // Leaves out `scale` and `fontScale`, which `Dimensions` gives as well.
  const { width, height } = Dimensions.get(name);
  return { width, height };
};

export const windowSize: WindowSize = {
  window: () => sizeOf('window'),
  screen: () => sizeOf('screen'),
  listen: (onChange) => {
    const subscription = Dimensions.addEventListener('change', () => onChange(sizeOf('window')));
    return () => subscription.remove();
  },
};
