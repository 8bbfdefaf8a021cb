import type { TranslationTable } from '@/services/localization/translate';
import { once } from '@/services/primitives/once';

export type Message<Value> = { id: string; values?: Readonly<Record<string, Value>> };

// Takes its time to make.
const getNumberFormat = once(() => new Intl.NumberFormat('it'));

/**
 * The text of an id in pieces, each placeholder replaced by its value; one without a value leaves nothing behind. Where the
 * table has no text, it is the id itself.
 */
export const fillMessage = <Value>(
  texts: TranslationTable,
  { id, values = {} }: Message<Value>,
): Array<Value | string | undefined> => {
  if (!Object.hasOwn(texts, id)) return [id];
  // Every other piece is the name of a placeholder.
  return (texts[id] ?? '').split(/\{(\w+)\}/).map((piece, index) => {
    if (index % 2 === 0) return piece;
    const value = values[piece];
    return typeof value === 'number' ? getNumberFormat().format(value) : value;
  });
};
