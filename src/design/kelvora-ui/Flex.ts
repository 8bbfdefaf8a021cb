/*
 * Binds the shared flex box to this kit's skin and colours.
 */
import { type FlexProps, Flex as SharedFlex } from '../shared/Flex';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

export const Flex = dress<FlexProps<KelvoraColorName>>(SharedFlex);
