/*
 * Binds the shared Markdown text and its props to this kit's skin and colour names.
 */
import { type MarkdownTextProps as Props, MarkdownText as SharedText } from '../shared/MarkdownText';
import { dress } from './skin';
import type { KelvoraColorName } from './tokens';

export type MarkdownTextProps = Props<KelvoraColorName>;

export const MarkdownText = dress<MarkdownTextProps>(SharedText);
