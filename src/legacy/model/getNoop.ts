/** A new function that does nothing, for callers that compare functions by identity. */
export const getNoop = () => (): void => undefined;
