import type { MapShape } from '../../types/MapShape';

/** An upload as tiles and chips show it: one of a conversation or one of a merchant's profile. */
export type AttachmentRecord = MapShape<{ mimeType?: string; name: string; path: string; pending?: boolean }> & {
  getIn(path: readonly string[]): unknown;
};
