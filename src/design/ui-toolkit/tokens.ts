/*
 * Holds the kit's raw design values, above all the colours, and passes on the shared breakpoints
 * and typography. The skin and the props of the components refer to colours by the names given
 * here.
 */
import { lightShadow, noShadow } from '../shared/platformStyles';

export { getDisabledOpacity } from '../shared/getDisabledOpacity';
export { breakpoints, media } from '../shared/media';
export { type TypographyKind, typographyFlavours } from '../shared/typography';

export const colors = {
  darkGreen100: 'rgb(33,114,118)',
  darkGreen300: 'rgb(0,61,64)',
  gray050: 'rgb(240,241,242)',
  gray100: 'rgb(194,199,205)',
  gray300: 'rgb(106,116,130)',
  gray600: 'rgb(58,63,70)',
  gray900: 'rgb(14,15,17)',
  green050: 'rgb(242,253,247)',
  green600: 'rgb(26,127,67)',
  green900: 'rgb(15,90,46)',
  lightBlue900: 'rgb(72,191,204)',
  overlay: 'rgba(14,15,17,0.6)',
  red050: 'rgb(255,242,244)',
  red600: 'rgb(218,30,55)',
  red900: 'rgb(156,16,39)',
  transparent: 'rgba(255,255,255,0)',
  white: 'rgb(255,255,255)',
  yellow600: 'rgb(255,194,26)',
} as const;

/**
 * Derived from the table, so a colour added there is at once a valid name, and a removed one fails
 * to compile where it is still used.
 */
export type UiToolkitColorName = keyof typeof colors;

export const elevations = { elevation0: noShadow, elevation1: lightShadow(colors.gray300) };

type Transition = { duration?: number; properties?: readonly string[] };

/** Colours change at once on a phone. */
export const transition = (_transition: Transition) => ({});
