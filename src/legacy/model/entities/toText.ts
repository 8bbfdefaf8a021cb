/** Ids travel as numbers and are held as texts. An absent one stays absent. */
export const toText = (id: unknown): string | undefined => (id === undefined || id === null ? undefined : String(id));
