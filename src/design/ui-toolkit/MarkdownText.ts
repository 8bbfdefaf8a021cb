/*
 * The shared Markdown text, put through `dress`, with its props narrowed to this kit's colour
 * names.
 */
import { type MarkdownTextProps as Props, MarkdownText as SharedText } from '../shared/MarkdownText';
import { dress } from './skin';
import type { UiToolkitColorName } from './tokens';

export type MarkdownTextProps = Props<UiToolkitColorName>;

export const MarkdownText = dress<MarkdownTextProps>(SharedText);
