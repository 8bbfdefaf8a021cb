/*
 * Binds the shared text input to this folder's skin and colour names, and passes on the type of
 * its handle.
 */
import { type TextInputProps as Props, TextInput as SharedTextInput } from '../shared/TextInput';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

export type { TextInputHandle } from '../shared/BaseTextInput';

export type TextInputProps = Props<KelvoraColorName>;

export const TextInput = dress<TextInputProps>(SharedTextInput);
