import { links } from '@/device/links';

/**
 * Opens an address outside of the app. Where nothing opens it, nothing happens. Every address gets a window of its own,
 * whatever `targetIsBlank` says.
 */
export const openExternalUrl = async ({ url }: { url: string; targetIsBlank?: boolean }): Promise<void> => {
  try {
    if (await links.canOpen(url)) await links.open(url);
  } catch {
    // Nobody could do anything about it.
  }
};
