/*
 * Passes on NetInfo's `isConnected`, and returns its function that stops listening.
 */
import { addEventListener } from '@react-native-community/netinfo';
import type { Network } from './types';

export const network: Network = { listen: (onChange) => addEventListener(({ isConnected }) => onChange(isConnected)) };
