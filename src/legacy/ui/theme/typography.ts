export const typography = { align: { CENTER: 'center', LEFT: 'left', RIGHT: 'right' } } as const;

export type TextAlign = (typeof typography.align)[keyof typeof typography.align];

/** For what draws texts by itself, as a page would. Our own texts name their font file. */
export const fontFamily = '"Lato", "Helvetica Neue", Helvetica, Arial, sans-serif';
