import { cryptography } from '@/device/cryptography';
import type { SelectedFile } from '../../model/entities/uploads/pickedFiles';
import type { UploadRecord } from '../../model/slices/meRecord';
import { useDispatch } from '../../model/storeBindings';
import { createUpload, persistUpload, revertUpload } from '../../model/thunks/uploads';
import { useToasts } from '../toasts/useToasts';
import { FileSelect, type FileSelectProps } from './FileSelect';
import { useLatest } from './useLatest';

type Batch = { batchId: string; uploads: readonly UploadRecord[] };

export type FileUploaderCallbacks = {
  /** None of the files was stored, or one of the other two has failed. Without an id a document couldn't be read. */
  onError?: (batch: Pick<Batch, 'batchId'>) => unknown;
  /** Gets the files that the server has stored. */
  onReady?: (batch: Batch) => unknown;
  /** Gets the records that stand for the files while they are being sent. */
  onSelect?: (batch: Batch) => unknown;
};

/** A button that adds files to the profile of the merchant who is logged in, and sends them to the server. */
export function FileUploader({ onError, onReady, onSelect, ...props }: FileSelectProps & FileUploaderCallbacks) {
  const dispatch = useDispatch();
  const { addAlertToast } = useToasts();
  const latest = useLatest({ onError, onReady, onSelect });
  const { category } = props;

  const create = async (file: SelectedFile) => {
    const created = await dispatch(createUpload({ ...file, category }));
    return { file, transactionId: created.get('transactionId'), upload: created.get('upload') };
  };
  type Created = Awaited<ReturnType<typeof create>>;

  const send = async ({ file, transactionId }: Created): Promise<UploadRecord[]> => {
    try {
      const { ok, payload } = await dispatch(persistUpload({ ...file, category, transactionId }));
      return ok && payload ? [payload as unknown as UploadRecord] : [];
    } catch {
      // The store has reported it, and the file is as good as refused.
      return [];
    }
  };

  const upload = async (files: readonly SelectedFile[]) => {
    const batchId = cryptography.uuid();
    const created = await Promise.all(files.map(create));
    try {
      await latest.current.onSelect?.({ batchId, uploads: created.map((pending) => pending.upload) });
      const uploads = (await Promise.all(created.map(send))).flat();
      if (uploads.length > 0) await latest.current.onReady?.({ batchId, uploads });
      else await latest.current.onError?.({ batchId });
      if (uploads.length < files.length) {
        await addAlertToast({ message: 'toasts.uploads.create.alert.genericWithoutName' });
      }
    } catch {
      // What the server has stored by now stays.
      await Promise.all(created.map(({ transactionId }) => dispatch(revertUpload({ transactionId }))));
      await latest.current.onError?.({ batchId });
    }
  };

  return <FileSelect {...props} onReady={upload} onReadyError={() => onError?.({ batchId: '' })} />;
}
