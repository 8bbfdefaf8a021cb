export type MarkdownToken = { type: 'bold-text' | 'emphasized-text' | 'plain-text'; value: string };

/** Cuts a text into runs: `**bold**`, `_emphasized_` and what lies between. Nothing nests, and no run spans lines. */
export const parseMarkdown = (text: string): readonly MarkdownToken[] =>
  // Every other piece stood between markers.
  text.split(/(\*\*.*?\*\*|_.*?_)/).flatMap((piece, index): MarkdownToken[] => {
    if (index % 2 === 0) return piece ? [{ type: 'plain-text', value: piece }] : [];
    return piece.startsWith('*')
      ? [{ type: 'bold-text', value: piece.slice(2, -2) }]
      : [{ type: 'emphasized-text', value: piece.slice(1, -1) }];
  });
