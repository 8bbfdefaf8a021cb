/** Ends a choice that covers every case, and makes the compiler complain when one is added. */
export const assertNever = (value: never): never => {
  throw new Error(`Unexpected value: ${JSON.stringify(value)}`);
};
