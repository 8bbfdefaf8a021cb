/** One of a table's values, or of a list's elements, or the one further value. */
export type OneOf<Table, Further = never> =
  (Table extends readonly (infer Item)[] ? Item : Table[keyof Table]) | Further;

/** One of a table's texts, or a text that begins with one. */
export type OneOfStartsWith<Table extends Readonly<Record<string, string>>> =
  Table[keyof Table] | `${Table[keyof Table]}${string}`;
