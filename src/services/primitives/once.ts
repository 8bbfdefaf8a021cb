/** The same operation, which runs when it is called first and gives that one result to everybody. */
export const once = <Result>(operation: () => Result): (() => Result) => {
  let first: { result: Result } | undefined;
  return () => {
    first ??= { result: operation() };
    return first.result;
  };
};
