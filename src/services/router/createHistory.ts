import {
  type Action,
  createMemoryHistory,
  type Location,
  type LocationDescriptorObject,
  type MemoryHistory,
} from 'history';

type Options = NonNullable<Parameters<typeof createMemoryHistory>[0]>;

/** Refuses a move with false, or with a text that the user may be asked to confirm. */
export type HoldBack = (location: Location, action: Action) => string | boolean | undefined;

const toReadablePath = (path: string): string => {
  try {
    decodeURI(path);
    return path;
  } catch {
    return path.replaceAll('%', '%25');
  }
};

/** The library decodes a path and fails on a stray "%", which a link or a typed text may bring; here the path stays. */
const toReadable = (target: string | LocationDescriptorObject): string | LocationDescriptorObject => {
  if (typeof target === 'string') return target.replace(/^[^?#]*/, toReadablePath);
  return target.pathname === undefined ? target : { ...target, pathname: toReadablePath(target.pathname) };
};

/**
 * A stack of entries in memory. The library's own keeps one `block` at a time and forgets an earlier one; here all of
 * them hold until they are released, and the first that refuses a move decides.
 */
export const createHistory = ({ initialEntries, ...options }: Options = {}): MemoryHistory => {
  const history = createMemoryHistory({ ...options, initialEntries: initialEntries?.map(toReadable) });
  const { block, push, replace } = history;
  history.push = (to, state) => push(toReadable(to), state);
  history.replace = (to, state) => replace(toReadable(to), state);

  let blocks: HoldBack[] = [];
  let release: (() => void) | undefined;

  const ask: HoldBack = (location, action) => {
    for (const holdBack of blocks) {
      const answer = holdBack(location, action);
      if (typeof answer === 'string' || answer === false) return answer;
    }
    return true;
  };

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
