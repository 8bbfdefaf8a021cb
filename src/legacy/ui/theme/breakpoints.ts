import { breakpoints } from '@/services/view-helpers/breakpoints';

/** Window widths from which a size class counts. */
export { breakpoints };

export const breakpointNames = { LARGE: 'large', MEDIUM: 'medium', SMALL: 'small' } as const;

const from = (width: number) => `(min-width: ${width}px)`;
const below = (width: number) => `(max-width: ${width - 1}px)`;

/** For pages that no phone draws. */
export const queries = {
  large: from(breakpoints.large),
  medium: from(breakpoints.medium),
  mediumDown: below(breakpoints.large),
  mediumOnly: `${from(breakpoints.medium)} and ${below(breakpoints.large)}`,
  small: from(breakpoints.small),
  smallOnly: `${from(breakpoints.small)} and ${below(breakpoints.medium)}`,
} as const;
