/*
 * Holds the kit's palette and the values built on it, and passes on the shared breakpoints,
 * typography and disabled opacity, so that they can be imported from one place. The palette's keys
 * become the type of colour names, and one of its values colours the elevation shadow. The skin is
 * made from the same palette, so a colour changed here reaches what is drawn with that skin.
 */
import { lightShadow, noShadow } from '../shared/platformStyles';

export { getDisabledOpacity } from '../shared/getDisabledOpacity';
export { breakpoints, media } from '../shared/media';
export { type TypographyKind, typographyFlavours } from '../shared/typography';

/**
 * `overlay` repeats the channels of `black900` with an alpha of 0.6, so a change to one doesn't
 * reach the other.
 */
export const colors = {
  aphroditePink300: 'rgb(255,217,226)',
  aphroditePink600: 'rgb(232,87,126)',
  aphroditePink900: 'rgb(94,16,41)',
  apolloYellow300: 'rgb(255,251,209)',
  apolloYellow600: 'rgb(255,194,26)',
  apolloYellow900: 'rgb(92,67,0)',
  black900: 'rgb(14,15,17)',
  dangerRed050: 'rgb(255,242,244)',
  dangerRed100: 'rgb(248,191,200)',
  dangerRed300: 'rgb(236,108,128)',
  dangerRed600: 'rgb(218,30,55)',
  dangerRed900: 'rgb(156,16,39)',
  demeterGreen100: 'rgb(221,246,236)',
  demeterGreen300: 'rgb(143,224,197)',
  demeterGreen900: 'rgb(11,79,61)',
  dionysusPurple300: 'rgb(226,214,250)',
  dionysusPurple600: 'rgb(138,92,214)',
  dionysusPurple900: 'rgb(58,26,107)',
  geaBrown300: 'rgb(235,220,205)',
  geaBrown600: 'rgb(166,124,85)',
  geaBrown900: 'rgb(74,47,23)',
  grey025: 'rgb(249,250,251)',
  grey050: 'rgb(240,241,242)',
  grey075: 'rgb(227,229,232)',
  grey100: 'rgb(194,199,205)',
  grey300: 'rgb(106,116,130)',
  grey600: 'rgb(58,63,70)',
  grey900: 'rgb(41,45,51)',
  heraGreen300: 'rgb(211,237,180)',
  notificationOrange050: 'rgb(255,248,245)',
  notificationOrange100: 'rgb(255,216,199)',
  notificationOrange300: 'rgb(255,149,102)',
  notificationOrange600: 'rgb(255,82,8)',
  notificationOrange900: 'rgb(168,50,0)',
  overlay: 'rgba(14,15,17,0.6)',
  poseidonBlue300: 'rgb(174,220,254)',
  poseidonBlue600: 'rgb(115,198,255)',
  poseidonBlue900: 'rgb(0,64,110)',
  primaryBlue050: 'rgb(235,243,255)',
  primaryBlue100: 'rgb(214,231,255)',
  primaryBlue300: 'rgb(0,102,255)',
  primaryBlue600: 'rgb(0,82,204)',
  primaryBlue900: 'rgb(1,1,77)',
  successGreen050: 'rgb(237,248,241)',
  successGreen100: 'rgb(201,235,213)',
  successGreen300: 'rgb(108,196,140)',
  successGreen600: 'rgb(26,127,67)',
  successGreen900: 'rgb(15,90,46)',
  transparent: 'rgba(255,255,255,0)',
  warningYellow050: 'rgb(255,249,232)',
  warningYellow100: 'rgb(255,239,196)',
  warningYellow300: 'rgb(255,203,71)',
  warningYellow600: 'rgb(133,87,0)',
  warningYellow900: 'rgb(107,69,0)',
  white300: 'rgba(255,255,255,0.3)',
  white600: 'rgba(255,255,255,0.6)',
  white900: 'rgba(255,255,255,1)',
} as const;

/**
 * Derived from the keys, so a new colour is a valid name at once, and removing one that a role in
 * `skin.ts` uses fails the type check.
 */
export type KelvoraColorName = keyof typeof colors;

/**
 * Stands after `colors` because it reads `grey300` while the module loads; placed above, it would
 * throw, as the constant would not be initialised yet.
 */
export const elevations = { elevation0: noShadow, elevation1: lightShadow(colors.grey300) };

/** Colours change at once on a phone. */
export const transition = {} as const;
