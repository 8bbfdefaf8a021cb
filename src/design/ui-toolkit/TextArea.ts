/*
 * The shared text area, put through `dress`, its props narrowed to this kit's colour names.
 */
import { type TextAreaProps as Props, TextArea as SharedTextArea } from '../shared/TextArea';
import { dress } from './skin';
import type { UiToolkitColorName } from './tokens';

export type TextAreaProps = Props<UiToolkitColorName>;

export const TextArea = dress<TextAreaProps>(SharedTextArea);
