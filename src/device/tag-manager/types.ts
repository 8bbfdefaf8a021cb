/** The tag manager's data layer. */
export type TagManager = { push(record: Readonly<Record<string, unknown>>): Promise<void> };
