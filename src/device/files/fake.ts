/*
 * Serves files from texts that a test sets by address; all three ways of reading go through
 * `read`.
 */
import { type Fake, operation, settable } from '../../testing/fakes';
import type { Files } from './types';

/** Texts by the address of their file. */
export const filesFake = settable(() => ({ contents: {} as Record<string, string> }));

/**
 * Gives the text's UTF-8 bytes. An empty text is an empty file; only an absent address rejects.
 */
const read = async (uri: string) => {
  const text = filesFake.contents[uri];
  if (text === undefined) throw new Error(`No such file: ${uri}`);
  return Buffer.from(text);
};

export const files: Fake<Files> = {
  readBase64: operation(async (uri: string) => (await read(uri)).toString('base64')),
  readBytes: operation(async (uri: string) => new Uint8Array(await read(uri))),
  readBlob: operation(async (uri: string) => new Blob([await read(uri)])),
};
