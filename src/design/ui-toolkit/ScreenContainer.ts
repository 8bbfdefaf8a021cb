/*
 * The shared screen containers, with and without padding, put through `dress`. Both take the props
 * of a layout box, with this kit's colour names.
 */
import type { FlexProps } from '../shared/Flex';
import {
  ScreenContainer as Container,
  ScreenContainerWithoutPadding as ContainerWithoutPadding,
} from '../shared/screens';
import { dress } from './skin';
import type { UiToolkitColorName } from './tokens';

export const ScreenContainer = dress<FlexProps<UiToolkitColorName>>(Container);
export const ScreenContainerWithoutPadding = dress<FlexProps<UiToolkitColorName>>(ContainerWithoutPadding);
