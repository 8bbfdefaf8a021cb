/*
 * Has the page choose files and gives each an address of its own.
 */
import { chooseFiles } from '../browser/chooseFiles';
import type { DocumentPicker } from './types';

/**
 * The object URL works only while this page lives: after a reload it names nothing.
 */
const documentOf = (file: File) => ({
  uri: URL.createObjectURL(file),
  name: file.name,
  size: file.size,
  type: file.type,
});

export const documentPicker: DocumentPicker = {
  pick: async (options) => (await chooseFiles(options))?.map(documentOf) ?? null,
};
