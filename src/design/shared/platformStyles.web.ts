import type { ViewStyle } from 'react-native';

/** A browser would fall back to its serif face, so the system's is named. */
export const fontFamily = (name: string): string => `${name}, System`;

export const noShadow: ViewStyle = {};

export const lightShadow = (_shadowColor: string): ViewStyle => ({ boxShadow: '0 2px 4px rgba(0,0,0,0.04)' });

export const nativeDriver = false;
