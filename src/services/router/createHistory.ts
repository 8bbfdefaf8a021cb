import { type Action, createMemoryHistory, type Location, type MemoryHistory } from 'history';

type Options = NonNullable<Parameters<typeof createMemoryHistory>[0]>;

/** Refuses a move with false, or with a text that the user may be asked to confirm. */
export type HoldBack = (location: Location, action: Action) => string | boolean | undefined;

/**
 * A stack of entries in memory. The library's own keeps one `block` at a time and forgets an earlier one; here all of
 * them hold until they are released, and the first that refuses a move decides.
 */
export const createHistory = (options: Options = {}): MemoryHistory => {
  const history = createMemoryHistory(options);
  let blocks: HoldBack[] = [];
  let release: (() => void) | undefined;

  const ask: HoldBack = (location, action) => {
    for (const holdBack of blocks) {
      const answer = holdBack(location, action);
      if (typeof answer === 'string' || answer === false) return answer;
    }
    return true;
  };
  const block = history.block;

  history.block = (prompt = false) => {
    const holdBack: HoldBack = typeof prompt === 'function' ? (...move) => prompt(...move) ?? true : () => prompt;
    blocks = [...blocks, holdBack];
    release ??= block(ask as Parameters<typeof block>[0]);
    return () => {
      blocks = blocks.filter((other) => other !== holdBack);
      if (blocks.length > 0) return;
      release?.();
      release = undefined;
    };
  };
  return history;
};
