/*
 * Gives the shared components this kit's look: a palette, the icons made from it and a table from
 * roles to colour names. A colour is looked up in two steps, so `colors[roles.accent]` goes
 * through `primaryBlue300` to `rgb(0,102,255)`.
 */
import { createIcons } from '../shared/icons/createIcons';
import { dressIn, type Skin } from '../shared/skin';
import { colors, type KelvoraColorName } from './tokens';

export const skin: Skin<KelvoraColorName> = {
  colors,
  roles: {
    text: 'black900',
    secondaryText: 'grey300',
    menuText: 'grey600',
    faint: 'grey100',
    emphasis: 'grey900',
    surface: 'white900',
    panel: 'grey025',
    rule: 'grey050',
    barRule: 'grey075',
    accent: 'primaryBlue300',
    accentPressed: 'primaryBlue600',
    accentPale: 'primaryBlue050',
    accentPalePressed: 'primaryBlue100',
    link: 'primaryBlue300',
    danger: 'dangerRed600',
    dangerPressed: 'dangerRed900',
    dangerFaint: 'dangerRed100',
    success: 'successGreen600',
    star: 'apolloYellow600',
    transparent: 'transparent',
    overlay: 'overlay',
  },
  icons: createIcons(colors),
};

export const dress = dressIn(skin);
