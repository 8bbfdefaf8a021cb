import type { TagManager } from './types';

/** Tag managers of a page read this list, also what stood in it before they came. */
const page = globalThis as { dataLayer?: Array<Readonly<Record<string, unknown>>> };

export const tagManager: TagManager = {
  push: async (record) => {
    page.dataLayer ??= [];
    page.dataLayer.push(record);
  },
};
