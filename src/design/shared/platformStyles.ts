import type { BlurEvent, TextProps, TextStyle, ViewProps, ViewStyle } from 'react-native';
import { platform } from '@/device/platform';

/** The typeface of that name. Phones show the system's until it is loaded. */
export const fontFamily = (name: string): string => name;

export const noShadow: ViewStyle = platform.os === 'android' ? { elevation: 0 } : {};

export const lightShadow = (shadowColor: string): ViewStyle =>
  platform.os === 'android'
    ? { elevation: 4, shadowColor }
    : { shadowColor: 'black', shadowOffset: { width: 0, height: 2 }, shadowOpacity: 0.04, shadowRadius: 4 };

/** Whether animations can run apart from the app's own thread. */
export const nativeDriver = true;

/** For fields, whose frame shows the focus. */
export const unframedInput: TextStyle = {};

/** Lets a field of several lines grow with its text. */
export const growingInput: TextStyle = {};

/** For what is pressed while a field is being written in: the field keeps the focus. */
export const keepsFocus: ViewProps = {};

/** For what shows only while a field is being written in: the tab key passes it by, or it would lead to nowhere. */
export const skippedByTab: ViewProps = {};

/** For what is pressed: the space bar presses it too. */
export const pressedBySpace: ViewProps = {};

/** For texts that are pressed: the enter key presses them too. */
export const pressedByEnter: TextProps = {};

/** For fields: a press in them is no press of what they stand in. */
export const keepsPresses: ViewProps = {};

/**
 * For fields that a press elsewhere leaves: they tell of it after the press. A message that appears at once would move what
 * is pressed away from under the pointer.
 */
export const afterPress = (onBlur: (event: BlurEvent) => void): ((event: BlurEvent) => void) => onBlur;

/** For what is dragged: a text being selected would end the drag. */
export const unselectable: ViewStyle = {};
