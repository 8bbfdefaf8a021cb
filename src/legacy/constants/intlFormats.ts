/** Option values of the platform's own date formatting. */
export const intlFormats = {
  BASIC: 'basic',
  BEST_FIT: 'best fit',
  LONG: 'long',
  LOOKUP: 'lookup',
  NARROW: 'narrow',
  NUMERIC: 'numeric',
  SHORT: 'short',
  TWO_DIGITS: '2-digit',
} as const;
