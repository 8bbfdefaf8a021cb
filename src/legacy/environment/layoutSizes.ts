import type { MapOf } from '@/services/collections/immutable';
import type { Keyboard } from '../model/slices/layout';
import { NETWORK_STATUS_BAR_HEIGHT } from '../model/slices/networkStatus';
import * as byWidth from './windowSizes';

/** Rules over the sizes that the store's layout holds. */

type Window = { windowWidth: number };
type Screen = { screenHeight: number; screenWidth: number };

export const isSmall = ({ windowWidth }: Window): boolean => byWidth.isSmall(windowWidth);
export const isSmallOnly = ({ windowWidth }: Window): boolean => byWidth.isSmallOnly(windowWidth);
export const isMedium = ({ windowWidth }: Window): boolean => byWidth.isMedium(windowWidth);
export const isMediumOnly = ({ windowWidth }: Window): boolean => byWidth.isMediumOnly(windowWidth);
export const isLarge = ({ windowWidth }: Window): boolean => byWidth.isLarge(windowWidth);

/** A square screen is neither landscape nor portrait. */
export const isLandscape = ({ screenHeight, screenWidth }: Screen): boolean => screenWidth > screenHeight;
export const isPortrait = ({ screenHeight, screenWidth }: Screen): boolean => screenWidth < screenHeight;

/** Screens, height by width, that lose room to a notch. */
const notchedScreens = ['812x375', '844x390', '896x414', '926x428'];

export const isNotched = ({ screenHeight, screenWidth }: Screen): boolean =>
  notchedScreens.includes(`${screenHeight}x${screenWidth}`);

const NOTCH_HEIGHT = 16;

export const getSafeNetworkStatusBarHeight = (screen: Screen): number =>
  NETWORK_STATUS_BAR_HEIGHT + (isNotched(screen) ? NOTCH_HEIGHT : 0);

export const getRealWindowHeight = ({ offset = 0, screenHeight }: { offset?: number; screenHeight: number }): number =>
  screenHeight - offset;

/** `share` is in hundredths, so that no fraction of a pixel is lost on the way. */
const shareOf = (height: number, share: number): number => Math.floor((height * share) / 100);

export const getModalFixedHeight = (height: number): number => Math.min(600, shareOf(height, 90));

type ModalRoom = Window &
  Screen & {
    deviceKeyboard: MapOf<Keyboard>;
    fixedHeight?: boolean;
    windowHeight: number;
  };

/** How high a dialog's box is: all of a small window, a part of what the keyboard leaves of a larger one. */
export const getNativeModalHeight = ({
  deviceKeyboard,
  fixedHeight = false,
  screenHeight,
  screenWidth,
  windowHeight,
  windowWidth,
}: ModalRoom): string => {
  if (!byWidth.isMedium(windowWidth)) return '100%';
  const available = windowHeight - deviceKeyboard.get('height');
  if (fixedHeight) return `${getModalFixedHeight(available)}px`;
  const portrait = isPortrait({ screenHeight, screenWidth });
  const share = deviceKeyboard.get('open') ? (portrait ? 70 : 90) : portrait ? 50 : 70;
  return `${shareOf(available, share)}px`;
};
