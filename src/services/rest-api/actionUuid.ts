/** Names one resource or change in flight. An id of 0 counts as none. */
export const untypedGetStoreActionUuid = (name: string, id?: string | number): string => (id ? `${name}:${id}` : name);
