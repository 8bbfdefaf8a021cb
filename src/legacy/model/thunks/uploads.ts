import { Map as ImmutableMap } from 'immutable';
import { createThunk } from '../createThunk';
import type { SelectedFile } from '../entities/uploads/pickedFiles';
import { toUploadBody } from '../entities/uploads/toUploadBody';
import { categories, type UploadCategory } from '../entities/uploads/uploadVocabulary';
import { getOptimisticActions } from '../getOptimisticActions';
import { revertOnFault } from '../revertOnFault';
import type { UploadRecord } from '../slices/meRecord';
import { getOwnMerchant } from './merchants';

/** The pictures and documents of the merchant who is logged in. Attachments of conversations: `entities/uploads`. */

type Created = { category: UploadCategory; file: Pick<SelectedFile['file'], 'name' | 'type'>; path: string };

/** Shows a picked file in the profile before it is sent. */
export const createUpload = createThunk(({ category, file, path }: Created) => async ({ dispatch }) => {
  const upload = ImmutableMap({
    mimeType: file.type,
    name: file.name,
    path,
    pending: true,
    persisted: false,
  }) as UploadRecord;
  const action = { type: 'UPLOAD_CREATED_OPTIMISTIC', payload: { category, upload } };
  const { begin } = getOptimisticActions({ action });
  await dispatch(begin);
  return ImmutableMap({ transactionId: begin.meta.optimistic.transactionId, upload });
})({ name: 'UPLOAD_CREATED' });

type Persisted = SelectedFile & { category: UploadCategory; transactionId: string };

/** Sends a created upload; a refused one leaves the profile. */
export const persistUpload = createThunk(
  ({ category, file, path, source, transactionId }: Persisted) =>
    async ({ dispatch }) => {
      const { commit, revert } = getOptimisticActions({ transactionId });
      const body = toUploadBody({ category, file, source });
      const call = dispatch({ API: { body, route: { domain: 'uploads', name: 'CREATE' } } });
      const response = await revertOnFault(dispatch, revert, call);
      const stored = response.payload;
      if (!response.ok || !stored) {
        await dispatch(revert);
        return response;
      }
      await dispatch(commit);
      const payload = { category, newPath: stored.get('path'), oldPath: path, urls: stored.get('urls') };
      await dispatch({ type: 'UPLOAD_PERSISTED', payload });
      return response;
    },
)({ name: 'UPLOAD_PERSISTED', observable: true });

export const revertUpload = createThunk(({ transactionId }: { transactionId: string }) => async ({ dispatch }) => {
  await dispatch(getOptimisticActions({ transactionId }).revert);
})({ name: 'UPLOAD_REVERTED' });

export const removeUploads = (payload: { category: UploadCategory; paths: Iterable<string> }) => ({
  type: 'UPLOADS_REMOVED',
  payload,
});

/** Hands in the profile's documents after some were stored. If that fails, these are dropped again. */
export const updateMerchantVerificationDocuments = createThunk(
  (stored: Iterable<{ get(name: 'path'): string }>) =>
    async ({ dispatch, getState }) => {
      const merchant = getOwnMerchant(getState());
      // What is still on its way has no path on the server yet, and is handed in when it has arrived.
      const documents = merchant.get('verificationDocuments').filter((upload) => !upload.get('pending'));
      const response = await dispatch({
        API: {
          body: { verificationDocuments: documents.map((upload) => upload.get('path')).toArray() },
          route: { domain: 'merchants', name: 'UPDATE_WITH_UUID', params: { merchantUuid: merchant.get('uuid') } },
        },
      });
      if (!response.ok) {
        const paths = [...stored].map((upload) => upload.get('path'));
        await dispatch(removeUploads({ category: categories.MERCHANT_ID_DOCUMENT, paths }));
      }
      return response;
    },
)({ name: 'MERCHANT_VERIFICATION_DOCUMENTS_UPDATED' });
