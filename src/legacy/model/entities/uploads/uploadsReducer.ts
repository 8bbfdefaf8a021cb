/*
 * Holds uploads by path, in order of insertion. An upload enters by its creation on the device or
 * in a normalized server record. Once sent, it moves from its device path to the server's, so
 * later actions must use the new path. Server records are merged with care, because they may
 * arrive while a file is still shown from the device.
 */
import { type List, OrderedMap } from 'immutable';
import { createReducer } from '../../createReducer';
import { ENTITIES_NORMALIZED, type NormalizedEntities } from '../../entitiesNormalized';
import { mergeFields } from '../../mergeFields';
import { changeRecord, keepEqual } from '../records';
import { toImmutable } from '../toImmutable';
import { toUpload, type UploadModel, type UploadUrls } from './UploadModel';
import * as types from './uploadActions';

type Uploads = OrderedMap<string, UploadModel>;
type Move = { newPath: string; oldPath: string };

const toUrls = (urls: unknown) => toImmutable(urls) as UploadUrls;

/**
 * Keeps the order and adds what is missing: ['x'] with ['x', 'y'] gives ['x', 'y'].
 */
const addMorphs = (morphs: List<string>, further: List<string>): List<string> =>
  morphs.concat(further.filterNot((morph) => morphs.includes(morph)));

/** A file on its way to the server's own addresses keeps showing what the device holds. */
const update = (held: UploadModel | undefined, incoming: UploadModel): UploadModel => {
  if (!held) return incoming;
  // Starts from the incoming record, so held fields other than those restored here give way to it.
  // A server record would otherwise count as persisted by the model's default and end the wait too
  // early.
  const updated = mergeFields(incoming, {
    morphs: addMorphs(incoming.get('morphs'), held.get('morphs')),
    persisted: held.get('persisted'),
  });
  // Held addresses win, be they the device's or the server's; the incoming ones count only where
  // none are held.
  const urls = held.get('urls');
  return keepEqual(held, urls ? updated.set('urls', urls) : updated);
};

/** An upload that was removed while it was sent stays removed. */
const move = (uploads: Uploads, { newPath, oldPath }: Move, change: (upload: UploadModel) => UploadModel): Uploads => {
  const upload = uploads.get(oldPath);
  if (!upload) return uploads;
  // Path and `pending` are set last, whatever `change` did.
  const moved = mergeFields(change(upload), { path: newPath, pending: false });
  // Deleting first keeps the upload even if both paths are equal. A new key goes to the end of the
  // order.
  return uploads.delete(oldPath).set(newPath, moved);
};

/** Files that belong to other records, by path. */
export const uploadsReducer = createReducer<Uploads>(OrderedMap(), {
  [ENTITIES_NORMALIZED]: (uploads, { uploads: table }: NormalizedEntities) =>
    uploads.withMutations((merged) => {
      // An answer without uploads leaves `table` undefined, and the loop then does nothing.
      for (const path in table) merged.set(path, update(merged.get(path), toUpload(table[path])));
    }),
  [types.UPLOAD_CREATED_OPTIMISTIC_LEGACY]: (uploads, raw: unknown) => {
    // Converted first, since the key is the model's own path.
    const upload = toUpload(raw);
    return uploads.set(upload.get('path'), upload);
  },
  // An owner that is already listed isn't added again, so repeating the action does no harm.
  [types.UPLOADS_MORPH_SET]: (uploads, { morph, paths }: { morph: string; paths: Iterable<string> }) =>
    [...paths].reduce(
      (changed, path) =>
        changeRecord(changed, path, (upload) =>
          upload.get('morphs').includes(morph) ? upload : upload.update('morphs', (morphs) => morphs.push(morph)),
        ),
      uploads,
    ),
  // Shows the device's copy under the new path; `persisted` stays false until the persisted
  // action.
  [types.UPLOAD_UPLOADED_LEGACY]: (uploads, { source, ...paths }: Move & { source: string }) =>
    move(uploads, paths, (upload) => upload.setIn(['urls', 'source'], source)),
  // `persisted` and the server's addresses come with the move itself.
  [types.UPLOAD_UPLOADED]: (uploads, { urls, ...paths }: Move & { urls: unknown }) =>
    move(uploads, paths, (upload) => mergeFields(upload, { persisted: true, urls: toUrls(urls) })),
  // Ends the wait of the legacy flow: the server's addresses replace the device's copy.
  [types.UPLOAD_PERSISTED_LEGACY]: (uploads, { path, urls }: { path: string; urls: unknown }) =>
    changeRecord(uploads, path, (upload) => mergeFields(upload, { persisted: true, urls: toUrls(urls) })),
  // Paths that aren't held are passed over.
  [types.UPLOADS_REMOVED_LEGACY]: (uploads, { paths }: { paths: Iterable<string> }) => uploads.deleteAll(paths),
});
