/**
 * An immutable map that holds at least these fields, as far as a component reads it. (`MapOf` admits no map that holds
 * more; `toJSON` is what the types are compared by.)
 */
export type MapShape<Fields> = {
  get<Name extends keyof Fields>(name: Name): Fields[Name];
  toJSON(): Fields;
};
