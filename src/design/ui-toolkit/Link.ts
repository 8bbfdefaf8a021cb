/*
 * The shared link, put through `dress` with this kit's colour names.
 */
import { type LinkProps, Link as SharedLink } from '../shared/Link';
import { dress } from './skin';
import type { UiToolkitColorName } from './tokens';

export const Link = dress<LinkProps<UiToolkitColorName>>(SharedLink);
