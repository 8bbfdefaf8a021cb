import { cryptography } from '@/device/cryptography';
import type { MultipartBody } from './types';

/** A name or file name may not end its quotation or its line. */
const quote = (text: string) => `"${text.replace(/\r\n|\r|\n/g, '%0D%0A').replaceAll('"', '%22')}"`;

/** Written here rather than by the platform, since a phone's own form takes no bytes, only files on its disk. */
export function encodeMultipart({ parts, file }: MultipartBody): {
  contentType: string;
  bytes: Uint8Array<ArrayBuffer>;
} {
  const boundary = `----${cryptography.uuid()}`;
  const texts = parts.map(
    ([name, text]) => `--${boundary}\r\nContent-Disposition: form-data; name=${quote(name)}\r\n\r\n${text}\r\n`,
  );
  const encoder = new TextEncoder();
  const before = encoder.encode(
    `${texts.join('')}--${boundary}\r\nContent-Disposition: form-data; name=${quote(file.name)}; ` +
      `filename=${quote(file.fileName)}\r\nContent-Type: ${file.type || 'application/octet-stream'}\r\n\r\n`,
  );
  const after = encoder.encode(`\r\n--${boundary}--\r\n`);
  const bytes = new Uint8Array(before.length + file.bytes.length + after.length);
  bytes.set(before);
  bytes.set(file.bytes, before.length);
  bytes.set(after, before.length + file.bytes.length);
  return { contentType: `multipart/form-data; boundary=${boundary}`, bytes };
}
