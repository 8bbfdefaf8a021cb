/*
 * Says which of the kit's colours plays which role in the shared components, and binds those
 * components to it through `dress`. Roles hold names of colours, not their values, so changing a
 * token changes each role that names it.
 */
import { createIcons } from '../shared/icons/createIcons';
import { dressIn, type Skin } from '../shared/skin';
import { colors, type UiToolkitColorName } from './tokens';

export const skin: Skin<UiToolkitColorName> = {
  colors,
  roles: {
    text: 'gray900',
    secondaryText: 'gray300',
    menuText: 'gray600',
    faint: 'gray100',
    emphasis: 'gray900',
    surface: 'white',
    panel: 'gray050',
    rule: 'gray050',
    barRule: 'gray100',
    accent: 'darkGreen300',
    accentPressed: 'darkGreen100',
    accentPale: 'green050',
    accentPalePressed: 'green050',
    link: 'darkGreen100',
    danger: 'red600',
    dangerPressed: 'red900',
    dangerFaint: 'gray100',
    success: 'green600',
    star: 'yellow600',
    transparent: 'transparent',
    overlay: 'overlay',
  },
  icons: createIcons(colors),
};

export const dress = dressIn(skin);
