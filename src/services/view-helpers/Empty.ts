/** Draws nothing. */
export const Empty = () => null;

export { Empty as Never };
