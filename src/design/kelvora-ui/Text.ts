/*
 * Binds the shared text to this folder's skin and colour names.
 */
import { Text as SharedText, type TextProps } from '../shared/Text';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

export const Text = dress<TextProps<KelvoraColorName>>(SharedText);
