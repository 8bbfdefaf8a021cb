import type { ViewProps } from 'react-native';

/** A browser takes the focus from a field by itself. */
export const dismissingTaps: ViewProps = {};
