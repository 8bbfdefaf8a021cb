/*
 * Dresses the shared text input and binds its props to KelvoraColorName; the handle type is passed
 * on unchanged.
 */
import { type BaseTextInputProps as Props, BaseTextInput as SharedTextInput } from '../shared/BaseTextInput';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

export type { TextInputHandle } from '../shared/BaseTextInput';

export type BaseTextInputProps = Props<KelvoraColorName>;

export const BaseTextInput = dress<BaseTextInputProps>(SharedTextInput);
