/*
 * Offers the kit's icons one by one and as a frozen set. They come from the skin, whose icons are
 * created with this kit's colours.
 */
import type { IconComponent as Icon, IconRenderer as Renderer } from '../shared/icons/createIcons';
import { skin } from './skin';
import type { UiToolkitColorName } from './tokens';

export type IconComponent = Icon<UiToolkitColorName>;
export type IconRenderer = Renderer<UiToolkitColorName>;

const { Back24Bolder, Delete16 } = skin.icons;

export { Back24Bolder, Delete16 };
export const Icons = Object.freeze({ Back24Bolder, Delete16 });
