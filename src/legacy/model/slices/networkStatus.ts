import { platform } from '@/device/platform';
import { createReducer } from '../createReducer';

export const NETWORK_STATUS_SET = 'NETWORK_STATUS_SET';

export const networkStatuses = { OFFLINE: 'OFFLINE', ONLINE: 'ONLINE' } as const;
export type NetworkStatus = keyof typeof networkStatuses;

/** The height of the bar that tells that the phone is offline. On iPhones it also fills the space of the notch. */
export const NETWORK_STATUS_BAR_HEIGHT = platform.os === 'ios' ? 38 : 20;

export const setNetworkStatus = (networkStatus: NetworkStatus) => ({
  type: NETWORK_STATUS_SET,
  payload: { networkStatus },
});

export const networkStatusReducer = createReducer<NetworkStatus>(networkStatuses.ONLINE, {
  [NETWORK_STATUS_SET]: (_, { networkStatus }: { networkStatus: NetworkStatus }) => networkStatus,
});
