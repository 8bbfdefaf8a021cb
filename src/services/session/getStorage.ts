import { createStorageGetter } from '../storage/createStorageGetter';

/**
 * Where a session is stored. Whoever begins, reads or ends one uses this accessor: on a device that stores nothing, each
 * accessor has entries of its own, and a login of the older screens would be none for the newer ones.
 */
export const getStorage = createStorageGetter();
