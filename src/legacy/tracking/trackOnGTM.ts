import { tagManager } from '@/device/tag-manager';

/** Gives the tag manager a flat record. */
export const trackOnGTM = (record: Readonly<Record<string, unknown>>): Promise<void> => tagManager.push(record);
