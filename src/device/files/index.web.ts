/*
 * Fetches a picked file's address as a blob, from which the base64 text and the bytes are then
 * made.
 */
import { readAsBase64 } from '../browser/readAsBase64';
import type { Files } from './types';

const readBlob = async (uri: string) => (await fetch(uri)).blob();

export const files: Files = {
  readBase64: async (uri) => readAsBase64(await readBlob(uri)),
  readBytes: async (uri) => new Uint8Array(await (await readBlob(uri)).arrayBuffer()),
  readBlob,
};
