import { strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { oneOf, optional } from '@/services/codecs/unions';

/** What an uploaded file can be. */
export const uploadMimeType = oneOf(
  'application/msword',
  'application/pdf',
  'application/vnd.ms-excel',
  'application/vnd.openxmlformats-officedocument.spreadsheetml.sheet',
  'application/vnd.openxmlformats-officedocument.wordprocessingml.document',
  'image/gif',
  'image/jpeg',
  'image/jpg',
  'image/png',
  'text/plain',
);

/** Where a file is read; pictures also come in smaller copies. */
export const urlsBySize = {
  l: optional(t.string),
  m: optional(t.string),
  s: optional(t.string),
  source: t.string,
  xl: optional(t.string),
  xs: optional(t.string),
};

export const uploadUrls = strict(urlsBySize);
