import type { Map as ImmutableMap } from 'immutable';
import { isSame } from '@/services/collections/isSame';
import { deepMerge } from '../deepMerge';
import type { EntityTable } from '../entitiesNormalized';
import { toImmutable } from './toImmutable';

/** Turns normalized server records into entity records and merges them into those held. */
export const mergeRecords = <Instance, Records extends ImmutableMap<string, Instance>>(
  records: Records,
  table: EntityTable | undefined,
  toInstance: (raw: unknown) => Instance,
): Records =>
  records.withMutations((merged) => {
    for (const id in table) {
      const incoming = toInstance(table[id]);
      const held = merged.get(id);
      merged.set(id, held === undefined ? incoming : deepMerge(held, incoming));
    }
  });

type RecordOf<Records> = Records extends ImmutableMap<string, infer Instance> ? Instance : never;

/** Changes one record. It may be gone by now (the session ended while a call ran): then nothing changes. */
export const changeRecord = <Records extends ImmutableMap<string, unknown>>(
  records: Records,
  id: string,
  change: (record: RecordOf<Records>) => RecordOf<Records>,
): Records => {
  const record = records.get(id);
  return record === undefined ? records : (records.set(id, change(record as RecordOf<Records>)) as Records);
};

/** Replaces each field that the update, plain or immutable, holds. */
export const updateFields = <Instance>(record: Instance, updates: unknown): Instance =>
  (record as ImmutableMap<string, unknown>).merge(toImmutable(updates) as ImmutableMap<string, unknown>) as Instance;

/** Keeps the held value when the new one says the same, so that no screen draws it again. */
export const keepEqual = <Value>(held: Value | undefined, next: Value): Value =>
  isSame(held, next) ? (held as Value) : next;
