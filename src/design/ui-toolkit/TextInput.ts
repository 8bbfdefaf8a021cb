/*
 * The shared text input, put through `dress` with this kit's colour names. The type of its handle
 * is passed on unchanged.
 */
import { type TextInputProps as Props, TextInput as SharedTextInput } from '../shared/TextInput';
import { dress } from './skin';
import type { UiToolkitColorName } from './tokens';

export type { TextInputHandle } from '../shared/BaseTextInput';

export type TextInputProps = Props<UiToolkitColorName>;

export const TextInput = dress<TextInputProps>(SharedTextInput);
