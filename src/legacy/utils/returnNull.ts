/** Serves as a component that draws nothing. */
export const returnNull = (..._args: unknown[]): null => null;

export const getReturnNull = () => returnNull;
