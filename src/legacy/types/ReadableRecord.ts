/** Any immutable record, where it only matters that its fields can be read. */
export type ReadableRecord = {
  get(name: string): unknown;
  getIn(path: readonly string[]): unknown;
};
