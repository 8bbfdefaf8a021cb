/** The path of a resource as the API knows it. */
export const getApiUrl = <const Path extends string>(path: Path) => `api/v1/${path}` as const;
