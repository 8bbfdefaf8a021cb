import type { DocumentStore } from '@/device/document-store/types';
import { contexts, keys } from './keys';

type Entries = Readonly<Record<string, unknown>>;

/** `context` names the part of the document that holds the entry: "generic", or the id of an account. */
export type EntryOptions = { context?: string | number };

export type StoredDocument = {
  /** Undefined for an entry that isn't there. */
  getItem(key: string, options?: EntryOptions): Promise<unknown>;
  setItem(key: string, value: unknown, options?: EntryOptions): Promise<void>;
  removeItem(key: string, options?: EntryOptions): Promise<void>;
};

let last: Promise<unknown> = Promise.resolve();

/**
 * Every change rewrites the whole document, so all accessors of the app share one queue: each operation sees what the one
 * before it wrote. One that fails doesn't hold up the next.
 */
const inTurn = <Result>(operation: () => Promise<Result>): Promise<Result> => {
  const result = last.then(operation);
  last = result.catch(() => undefined);
  return result;
};

const isRecord = (value: unknown): value is Entries =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const getOwn = (record: Entries, name: string): unknown => (Object.hasOwn(record, name) ? record[name] : undefined);

/** A text that isn't a document would fail every start, so it counts as empty and the next change replaces it. */
const parse = (text: string | null): Entries => {
  try {
    const document: unknown = JSON.parse(text ?? '{}');
    return isRecord(document) ? document : {};
  } catch {
    return {};
  }
};

/** The app's one stored document: a JSON object of contexts, each an object of entries. */
export const openDocument = (store: DocumentStore): StoredDocument => {
  const read = async () => parse(await store.getItem(keys.DB));
  const write = (document: Entries) => store.setItem(keys.DB, JSON.stringify(document));
  const getEntries = (document: Entries, context: string | number): Entries | undefined => {
    const entries = getOwn(document, String(context));
    return isRecord(entries) ? entries : undefined;
  };

  return {
    getItem: (key, { context = contexts.GENERIC } = {}) =>
      inTurn(async () => getOwn(getEntries(await read(), context) ?? {}, key)),

    setItem: (key, value, { context = contexts.GENERIC } = {}) =>
      inTurn(async () => {
        const document = await read();
        await write({ ...document, [context]: { ...getEntries(document, context), [key]: value } });
      }),

    removeItem: (key, { context = contexts.GENERIC } = {}) =>
      inTurn(async () => {
        const document = await read();
        const entries = getEntries(document, context);
        if (!entries) return write(document);
        const { [key]: _, ...rest } = entries;
        await write({ ...document, [context]: rest });
      }),
  };
};
