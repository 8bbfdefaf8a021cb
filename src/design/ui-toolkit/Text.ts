/*
 * The shared text, put through `dress` with this kit's colour names.
 */
import { Text as SharedText, type TextProps } from '../shared/Text';
import { dress } from './skin';
import type { UiToolkitColorName } from './tokens';

export const Text = dress<TextProps<UiToolkitColorName>>(SharedText);
