/** The owner of every schema that the app's events follow. */
const vendor = 'it.tarvelino';

/** `version` counts model, revision and addition: "1-0-1". */
export type SchemaReference = { name: string; version: string };

/** Data with the address of the schema that describes it: an event, or a context that goes with one. */
export type SelfDescribingContext = { data: Record<string, unknown>; schema: string };

export const getSchemaURI = ({ name, version }: SchemaReference): string =>
  `iglu:${vendor}/${name}/jsonschema/${version}`;
