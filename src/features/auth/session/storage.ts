/*
 * Creates the storage getter once, at load, for its importers to share.
 */
import { createStorageGetter } from '@/services/storage/createStorageGetter';

export const getStorage = createStorageGetter();
