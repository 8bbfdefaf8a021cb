import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Window widths from which a layout applies. */
export const breakpoints = { small: 0, medium: 640, large: 1024 } as const;

type Window = { windowWidth: number };

const when =
  (applies: (windowWidth: number) => boolean) =>
  <Style extends StyleProp<ViewStyle & TextStyle>>(style: Style) =>
  ({ windowWidth }: Window): Style | undefined =>
    applies(windowWidth) ? style : undefined;

/** `media.medium(style)({ windowWidth })` answers the style on the windows it is for, else nothing. */
export const media = {
  medium: when((width) => width >= breakpoints.medium),
  large: when((width) => width >= breakpoints.large),
  smallOnly: when((width) => width < breakpoints.medium),
};
