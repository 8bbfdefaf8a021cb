/** A package's texts in one locale, by id. */
export type TranslationTable = Readonly<Record<string, string>>;

export type TranslationValues = Readonly<Record<string, string | number | boolean | null | undefined>>;

export type Message = { id: string; values?: TranslationValues };

/** The text of an id, or the id itself where the table has none. An empty value or 0 leaves its placeholder standing. */
export const translate = (table: TranslationTable, { id, values }: Message): string => {
  const text = Object.hasOwn(table, id) && table[id];
  if (!text) return id;
  return values ? text.replace(/\{(\w+)\}/g, (placeholder, name) => String(values[name] || placeholder)) : text;
};
