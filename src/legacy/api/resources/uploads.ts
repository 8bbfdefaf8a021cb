import { strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { defineRoute } from '../defineRoute';
import { uploadMimeType, uploadUrls } from './shared/uploadCodecs';

export const makeCreateUploadDecoder = () =>
  strict({ mimeType: uploadMimeType, name: t.string, path: t.string, size: t.number, urls: uploadUrls });

export const uploads = {
  CREATE: defineRoute('POST', 'uploads', { makeDecoder: makeCreateUploadDecoder }),
  /** The attachments of a conversation may be of types that the decoder doesn't know. */
  CREATE_LEGACY: defineRoute('POST', 'uploads'),
};
