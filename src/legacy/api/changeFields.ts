import type { MapOf } from '@/services/collections/immutable';

type Fields = Record<string, unknown>;
type Changes<Before extends Fields> = { [Name in keyof Before]?: (value: Before[Name]) => unknown };
type Changed<Before extends Fields, Change extends Changes<Before>> = {
  [Name in keyof Before]: Change[Name] extends (value: never) => infer Value ? Value : Before[Name];
};

/** Applies a function to each named field of a record, missing ones included. A field left without value is removed. */
export const changeFields = <Before extends Fields, Change extends Changes<Before>>(
  record: MapOf<Before>,
  changes: Change,
): MapOf<Changed<Before, Change>> =>
  record.withMutations((fields) => {
    for (const [name, change] of Object.entries(changes as Record<string, (value: unknown) => unknown>)) {
      const value = change(record.get(name));
      if (value === undefined) fields.delete(name);
      else fields.set(name, value as Before[string]);
    }
  }) as unknown as MapOf<Changed<Before, Change>>;
