/*
 * Provides the insets of the screen through react-native-safe-area-context.
 */
import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext, SafeAreaProvider } from 'react-native-safe-area-context';
import type { SafeArea } from './types';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

export const safeArea: SafeArea = {
  Provider: ({ children }) => <SafeAreaProvider initialMetrics={initialWindowMetrics}>{children}</SafeAreaProvider>,
  // Without a provider above, the context is null; the metrics from the app's launch then serve,
  // or zeros if there are none.
  useInsets: () => useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? none,
};
