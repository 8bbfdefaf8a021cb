/*
 * Reads the network status from the store and compares it; a status that is neither value fails
 * both checks.
 */
import type { RootState } from '../../model/RootState';
import { type NetworkStatus, networkStatuses } from '../../model/slices/networkStatus';

export const isOnline = (status: NetworkStatus): boolean => status === networkStatuses.ONLINE;
export const isOffline = (status: NetworkStatus): boolean => status === networkStatuses.OFFLINE;

export const networkStatusSelector = () => (state: RootState) => state.get('networkStatus');
