/*
 * Binds the shared link and its props to this kit's skin and colours.
 */
import { Link as SharedLink, type LinkProps as SharedProps } from '../shared/Link';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

export type LinkProps = SharedProps<KelvoraColorName>;

export const Link = dress<LinkProps>(SharedLink);
