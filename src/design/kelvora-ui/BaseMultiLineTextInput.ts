/*
 * Dresses the shared multi-line input; its props are those of BaseTextInput.
 */
import { BaseMultiLineTextInput as SharedTextInput } from '../shared/BaseTextInput';
import type { BaseTextInputProps } from './BaseTextInput';
import { dress } from './skin';

export const BaseMultiLineTextInput = dress<BaseTextInputProps>(SharedTextInput);
