/*
 * Builds functions that take a style, then a window, and return the style or `undefined`.
 */
import type { WindowSize } from '../../model/slices/layout';
import { breakpoints } from '../theme/breakpoints';

type Window = { windowSize: WindowSize; windowWidth: number };

const when =
  (applies: (window: Window) => boolean) =>
  <Style>(style: Style) =>
  (window: Window): Style | undefined =>
    applies(window) ? style : undefined;

/**
 * Goes by the width and has no upper limit, so a large window gets the medium and small styles
 * too.
 */
const from = (size: WindowSize) => when(({ windowWidth }) => windowWidth >= breakpoints[size]);
/**
 * Goes by the size class, so exactly one of these applies to a window.
 */
const only = (size: WindowSize) => when(({ windowSize }) => windowSize === size);

/** `media.medium(style)(useMediaQueries())` gives the style on the windows it is for, else nothing. */
export const media = {
  large: from('large'),
  largeOnly: only('large'),
  medium: from('medium'),
  mediumOnly: only('medium'),
  small: from('small'),
  smallOnly: only('small'),
};
