/*
 * Lets the user pick documents with Expo's picker and turns its assets into the app's own shape.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { File } from 'expo-file-system';
import type { DocumentPicker } from './types';

export const documentPicker: DocumentPicker = {
  pick: async ({ types, multiple }) => {
    const type = types.length > 0 ? [...types] : '*/*';
    // The copy in the cache is a file that `File` can measure when the picker gives no size.
    const { assets } = await getDocumentAsync({ type, multiple, copyToCacheDirectory: true });
    if (!assets) return null;
    return assets.map(({ mimeType = '', name, size, uri }) => ({
      uri,
      name,
      size: size ?? new File(uri).size,
      type: mimeType,
    }));
  },
};
