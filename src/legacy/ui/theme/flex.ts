/**
 * Names the flexbox values that styles take, such as `align.START` for `flex-start`. Groups can be
 * imported singly or through `flex`, and `as const` keeps their literal types.
 */
export const align = {
  CENTER: 'center',
  END: 'flex-end',
  START: 'flex-start',
  BASELINE: 'baseline',
  STRETCH: 'stretch',
} as const;

export const basis = { AUTO: 'auto' } as const;

export const direction = { COLUMN: 'column', ROW: 'row', ROW_REVERSE: 'row-reverse' } as const;

export const justify = {
  CENTER: 'center',
  END: 'flex-end',
  START: 'flex-start',
  SPACE_AROUND: 'space-around',
  SPACE_BETWEEN: 'space-between',
} as const;

export const wrap = { NOWRAP: 'nowrap', WRAP: 'wrap' } as const;

export const flex = { align, basis, direction, justify, wrap } as const;
