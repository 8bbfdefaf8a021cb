import { useEffect } from 'react';
import { network } from '@/device/network';
import { networkStatuses, setNetworkStatus } from '@/legacy/model/slices/networkStatus';
import { useDispatch } from '@/legacy/model/storeBindings';

/** Keeps in the store whether the phone is online. While the phone can't tell, the last answer stays. */
export function NetworkStatusListener() {
  const dispatch = useDispatch();

  useEffect(
    () =>
      network.listen((connected) => {
        if (connected === null) return;
        dispatch(setNetworkStatus(connected ? networkStatuses.ONLINE : networkStatuses.OFFLINE));
      }),
    [dispatch],
  );

  return null;
}
