/** Window widths from which a size class counts. */
export const breakpoints = { small: 0, medium: 640, large: 1024 } as const;
