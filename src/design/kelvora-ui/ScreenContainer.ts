/*
 * Binds the two shared screen containers, with and without padding, to this kit's skin, both
 * taking flex props with its colour names.
 */
import type { FlexProps } from '../shared/Flex';
import {
  ScreenContainer as Container,
  ScreenContainerWithoutPadding as ContainerWithoutPadding,
} from '../shared/screens';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

export const ScreenContainer = dress<FlexProps<KelvoraColorName>>(Container);
export const ScreenContainerWithoutPadding = dress<FlexProps<KelvoraColorName>>(ContainerWithoutPadding);
