/*
 * Holds the sizes of screen and window, the size class of the window and the state of the
 * keyboard. Size and keyboard have separate actions, so a change of one leaves the other alone.
 * Until the first measurement all sizes are 0 and the class is small.
 */
import { Map as ImmutableMap, type MapOf } from 'immutable';
import { isLarge, isMedium } from '../../environment/windowSizes';
import { createReducer } from '../createReducer';
import { mergeFields } from '../mergeFields';

export const UI_LAYOUT_KEYBOARD_SET = 'UI_LAYOUT_KEYBOARD_SET';
export const UI_LAYOUT_SIZE_SET = 'UI_LAYOUT_SIZE_SET';

/** Widest contents of the older screens' rows. */
export const ROW_MAX_WIDTH = 1200;
export const ROW_SHORT_MAX_WIDTH = 800;
export const ROW_LONG_MAX_WIDTH = 1400;

export type Keyboard = { height: number; open: boolean };
export type Sizes = { screenHeight: number; screenWidth: number; windowHeight: number; windowWidth: number };
export type WindowSize = 'large' | 'medium' | 'small';

export type Layout = MapOf<Sizes & { keyboard: MapOf<Keyboard>; windowSize: WindowSize }>;

/**
 * The large test comes first, so a width that passes both tests counts as large.
 */
export const getLayoutSize = (width: number): WindowSize => {
  if (isLarge(width)) return 'large';
  return isMedium(width) ? 'medium' : 'small';
};

/**
 * The keyboard is wrapped in a field of its own, whereas setSize sends the sizes as the payload
 * itself; the handlers below unpack them accordingly.
 */
export const setKeyboard = (keyboard: Keyboard) => ({ type: UI_LAYOUT_KEYBOARD_SET, payload: { keyboard } });
export const setSize = (sizes: Sizes) => ({ type: UI_LAYOUT_SIZE_SET, payload: sizes });

const initialLayout: Layout = ImmutableMap({
  keyboard: ImmutableMap({ height: 0, open: false }),
  screenHeight: 0,
  screenWidth: 0,
  windowHeight: 0,
  windowSize: 'small',
  windowWidth: 0,
});

export const layoutReducer = createReducer(initialLayout, {
  [UI_LAYOUT_KEYBOARD_SET]: (layout, { keyboard: { height, open } }: { keyboard: Keyboard }) =>
    layout.update('keyboard', (keyboard) => mergeFields(keyboard, { height, open })),
  // The class is derived here from windowWidth and is no part of the payload, so the two change
  // together.
  [UI_LAYOUT_SIZE_SET]: (layout, { screenHeight, screenWidth, windowHeight, windowWidth }: Sizes) =>
    mergeFields(layout, {
      screenHeight,
      screenWidth,
      windowHeight,
      windowSize: getLayoutSize(windowWidth),
      windowWidth,
    }),
});
