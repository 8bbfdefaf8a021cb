import type { PropsWithChildren } from 'react';
import { getSafeNetworkStatusBarHeight } from '../../environment/layoutSizes';
import { useSelector } from '../../model/storeBindings';
import { Column } from '../layout/boxes';
import { useMediaQueries } from '../layout/useMediaQueries';
import { colors } from '../theme/colors';
import { isOnline, networkStatusSelector } from './networkStatus';

const selectNetworkStatus = networkStatusSelector();

/** The frame of the whole app: the window without the band that tells that the phone is offline. */
export function BaseLayout({ children }: PropsWithChildren) {
  const status = useSelector(selectNetworkStatus);
  const { screenHeight, screenWidth, windowHeight } = useMediaQueries();
  const bar = isOnline(status) ? 0 : getSafeNetworkStatusBarHeight({ screenHeight, screenWidth });
  return (
    <Column style={{ backgroundColor: colors.blue050, height: Math.max(0, windowHeight - bar) }}>{children}</Column>
  );
}
