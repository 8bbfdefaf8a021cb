import type { PropsWithChildren } from 'react';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { useViewSize } from './useViewSize';

/** Components that draw what they hold on windows of some sizes only. */

export const ShowForMedium = ({ children }: PropsWithChildren) => (useViewSize().viewportIsMedium ? children : null);

export const ShowForSmallOnly = DisplayNameHoC('Molecules.MediaQuery.ShowForSmallOnly')(
  ({ children }: PropsWithChildren) => (useViewSize().viewportIsSmallOnly ? children : null),
);

export const HideForSmallOnly = DisplayNameHoC('Molecules.MediaQuery.HideForSmallOnly')(
  ({ children }: PropsWithChildren) => (useViewSize().viewportIsSmallOnly ? null : children),
);

/** A page shows its content at every size; on a phone this is no different from `HideForSmallOnly`. */
export const HideForSmallNative = ({ children }: PropsWithChildren) =>
  useViewSize().viewportIsSmallOnly ? null : children;
