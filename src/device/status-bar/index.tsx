import { StatusBar as Native } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import type { StatusBar } from './types';

export const statusBar: StatusBar = {
  // iPhones don't tell the height itself; the bar fills the inset.
  height: async () => Native.currentHeight ?? initialWindowMetrics?.insets.top ?? 0,
  Style: ({ style }) => <Native barStyle={style} animated />,
};
