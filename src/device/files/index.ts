import { File } from 'expo-file-system';
import type { Files } from './types';

export const files: Files = {
  readBase64: (uri) => new File(uri).base64(),
  readBytes: (uri) => new File(uri).bytes(),
  // Only this way gives a blob that the phone's own file reader understands.
  readBlob: (uri) =>
    new Promise((resolve, reject) => {
      const request = new XMLHttpRequest();
      request.responseType = 'blob';
      request.onload = () => resolve(request.response);
      request.onerror = () => reject(new Error(`Can't read ${uri}`));
      request.open('GET', uri);
      request.send();
    }),
};
