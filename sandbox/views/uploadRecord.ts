import type { MimeType } from '../data/types/files.ts';
import type { FileKey } from '../data/types/primitives.ts';
import type { State } from '../data/types/state.ts';

type Urls = { source: string; xs?: string; s?: string; m?: string; l?: string; xl?: string };
export type Upload = { mimeType: MimeType; name: string; path: FileKey; size: number; urls: Urls };

/** Where files are read from, below the server's origin. */
export const assetsPath = '/assets';

/** A stored file as the records of the marketplace show it; pictures come in five sizes beside the original. */
export function uploadRecord(state: State, key: FileKey): Upload {
  const file = state.files.find((candidate) => candidate.key === key);
  if (file === undefined) throw new Error(`An entity refers to the file "${key}", which doesn't exist`);
  const { mimeType, name, size } = file;
  const url = (folder: string) => `${state.origin}${assetsPath}/${folder}${key}`;
  const sizes = { xs: url('xs/'), s: url('s/'), m: url('m/'), l: url('l/'), xl: url('xl/') };
  return {
    mimeType,
    name,
    path: key,
    size,
    urls: { source: url(''), ...(mimeType.startsWith('image/') && sizes) },
  };
}
