/** Does nothing. Some callers compare with it to see whether they were given an operation. */
export const noop = (..._args: unknown[]): undefined => undefined;
