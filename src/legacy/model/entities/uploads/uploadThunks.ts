/*
 * Takes a picked file through its upload: it is shown at once under its device path, then sent,
 * then moved to the path that the server gives. Creation opens an optimistic transaction, and its
 * `meta` must be handed to `persistUpload` or `revertUploadCreation`, which close it. Legacy
 * categories keep the device's copy on show for a while after sending; the others switch to the
 * server's addresses at once.
 */
import { noop } from '@/services/primitives/noop';
import { createThunk } from '../../createThunk';
import { getOptimisticActions } from '../../getOptimisticActions';
import { revertOnFault } from '../../revertOnFault';
import { getMorphSignature } from './morphs';
import type { SelectedFile } from './pickedFiles';
import { toUploadBody } from './toUploadBody';
import * as types from './uploadActions';
import { isLegacyUploadFlow, type MorphType, type UploadCategory } from './uploadVocabulary';

/** How long the server takes to prepare the sizes of a picture. Until then the device's own copy is shown. */
const PREPARATION_TIME = 30000;

type Created = Pick<SelectedFile, 'file' | 'path'> & {
  category: UploadCategory;
  /** The record that it will belong to. */
  morphId?: string;
  /**
   * Counts only together with `morphId`; with one of them alone the upload gets no owner yet.
   */
  morphType?: MorphType;
  source?: string;
};

/** Shows a picked file before it is sent. */
export const createUpload = createThunk(
  ({ category, file, morphId, morphType, path, source }: Created) =>
    async ({ dispatch }) => {
      // Spreading a false or empty value adds nothing, so `urls` and `morphs` are absent, not
      // undefined, when their condition fails.
      const upload = {
        mimeType: file.type,
        name: file.name,
        path,
        pending: true,
        persisted: false,
        ...(source && isLegacyUploadFlow(category) && { urls: { source } }),
        ...(morphId && morphType && { morphs: [getMorphSignature({ morphId, morphType })] }),
      };
      const action = { type: types.UPLOAD_CREATED_OPTIMISTIC_LEGACY, payload: upload };
      const { begin } = getOptimisticActions({ action });
      await dispatch(begin);
      return { meta: begin.meta, upload };
    },
)();

type Meta = { optimistic: { transactionId: string } };

/** Sends a created upload; a refused one disappears. */
export const persistUpload = createThunk(
  ({ category, file, meta, path, source }: SelectedFile & { category: UploadCategory; meta: Meta }) =>
    async ({ dispatch }) => {
      // Rebuilds the actions that belong to the transaction begun in `createUpload`.
      const { commit, revert } = getOptimisticActions(meta.optimistic);
      const body = toUploadBody({ category, file, source });
      const call = dispatch<{ path: string; urls: unknown }>({
        API: { body, route: { domain: 'uploads', name: 'CREATE_LEGACY' } },
      });
      // Gets the revert along with the call, since a call that fails never reaches the check
      // below.
      const response = await revertOnFault(dispatch, revert, call);
      const stored = response.payload;
      // An answer without a payload counts as refused too, because the steps below need its path.
      // The caller gets the response either way.
      if (!response.ok || !stored) {
        await dispatch(revert);
        return response;
      }
      // The upload is kept from here on; what follows moves that same record to its new path.
      await dispatch(commit);
      const { path: newPath, urls } = stored;
      if (isLegacyUploadFlow(category)) {
        // Must precede the persisted action, which looks the upload up under `newPath`.
        await dispatch({ type: types.UPLOAD_UPLOADED_LEGACY, payload: { newPath, oldPath: path, source } });
        const persisted = { type: types.UPLOAD_PERSISTED_LEGACY, payload: { path: newPath, urls } };
        // The thunk returns without waiting for this. Nobody awaits the late dispatch, so its
        // rejection is swallowed here.
        setTimeout(() => dispatch(persisted).catch(noop), PREPARATION_TIME);
      } else {
        // Path and addresses arrive in one step, without a timer.
        await dispatch({ type: types.UPLOAD_UPLOADED, payload: { newPath, oldPath: path, urls } });
      }
      return response;
    },
)({ name: types.UPLOAD_PERSISTED_LEGACY, observable: true });

/** Takes what `createUpload` gave. */
export const revertUploadCreation = createThunk(({ meta }: { meta: Meta }) => async ({ dispatch }) => {
  // The upload is taken back before the reversal is announced.
  await dispatch(getOptimisticActions(meta.optimistic).revert);
  await dispatch({ type: types.UPLOAD_CREATION_REVERTED });
})({ name: types.UPLOAD_CREATION_REVERTED });

/**
 * Takes one path or several: 'a' becomes ['a'], and ['a', 'b'] stays as it is.
 */
export const removeUploads = (paths: string | readonly string[]) => ({
  type: types.UPLOADS_REMOVED_LEGACY,
  payload: { paths: [paths].flat() },
});

/** Gives uploads to the record that they were made for. */
export const setUploadsMorph = ({
  paths,
  ...owner
}: {
  morphId: string;
  morphType: MorphType;
  paths: Iterable<string>;
}) => ({ type: types.UPLOADS_MORPH_SET, payload: { morph: getMorphSignature(owner), paths } });
