/** What the doors' fakes are made of. Everything made here falls back to its first state after each test. */

const resets = new Set<() => void>();

/** Runs after each test; a test may call it midway as well. */
export const resetFakes = (): void => {
  for (const reset of resets) reset();
};

type Operation = (...args: never[]) => unknown;

/** A door whose operations are jest's mock functions: they record calls, and `mockRejectedValueOnce` makes one fail. */
export type Fake<Door> = {
  [Name in keyof Door]: Door[Name] extends Operation
    ? jest.MockInstance<ReturnType<Door[Name]>, Parameters<Door[Name]>> & Door[Name]
    : Door[Name];
};

export const operation = <Args extends unknown[], Result>(act: (...args: Args) => Result): jest.Mock<Result, Args> => {
  const mock = jest.fn(act);
  resets.add(() => mock.mockReset().mockImplementation(act));
  return mock;
};

/** A record that tests write to. */
export const settable = <State extends object>(initial: () => State): State => {
  const state = initial();
  resets.add(() => Object.assign(state, initial()));
  return state;
};

/** Listeners of one event, and the way for a test to tell them something. */
export const event = <Args extends unknown[]>() => {
  const listeners = new Set<(...args: Args) => void>();
  resets.add(() => listeners.clear());
  return {
    add: (listener: (...args: Args) => void) => {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
    emit: (...args: Args) => {
      for (const listener of [...listeners]) listener(...args);
    },
    count: () => listeners.size,
  };
};
