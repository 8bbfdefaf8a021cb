import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { actionSheet } from '@/device/action-sheet';
import { useFormatMessage } from '../../i18n/useFormatMessage';
import { type PickedFile, readPickedFile, type SelectedFile } from '../../model/entities/uploads/pickedFiles';
import { maxSizeMB } from '../../model/entities/uploads/uploadLimits';
import { maxBatchSize as defaultMaxBatchSize } from '../../model/entities/uploads/uploadVocabulary';
import type { ButtonType } from '../theme/button';
import type { NewToast } from '../toasts/toastOperations';
import { useToasts } from '../toasts/useToasts';
import { isWithinLimits, type PickedCategory } from './isWithinLimits';
import { useLatest } from './useLatest';
import { type PictureOptions, usePickers } from './usePickers';

type Trigger = { children?: ReactNode; disabled?: boolean; onClick?: () => void; type?: ButtonType };

export type FileSelectProps = Partial<PictureOptions> & {
  /** Opens the choice when it is pressed. */
  Button: ReactElement<Trigger>;
  /** Decides which files are taken, and how large they may be. */
  category: PickedCategory;
  /** What the button shows, unless it brings its own. */
  children?: ReactNode;
  disabled?: boolean;
  /** Offers PDF files. */
  documentsAllowed?: boolean;
  /** Offers the camera and the library. */
  imagesAllowed?: boolean;
  maxBatchSize?: number;
  /** The warning for too large a selection. It has to name the limit. */
  maxBatchSizeError?: NewToast;
};

type Handlers = {
  /** Gets a selection that can be uploaded as a whole. */
  onSelect?: (files: readonly SelectedFile[]) => unknown;
  /** Comes after `onSelect` has settled. */
  onReady?: (files: readonly SelectedFile[]) => unknown;
  /** One of the two before has failed, or a file couldn't be read. */
  onReadyError?: (failure: unknown) => unknown;
  /** Gets those of a selection that can't be uploaded. The others are dropped with them. */
  onSelectError?: (rejected: readonly PickedFile[]) => unknown;
};

const tooMany: NewToast = {
  message: 'toasts.uploads.create.warning.maxAtATime',
  replacements: { max: defaultMaxBatchSize },
};

/** A button to choose files with. */
export function FileSelect({
  Button,
  category,
  children,
  crop = false,
  cropperOptions = {},
  disabled = false,
  documentsAllowed = true,
  imagesAllowed = true,
  maxBatchSize = defaultMaxBatchSize,
  maxBatchSizeError = tooMany,
  multiple = true,
  ...handlers
}: FileSelectProps & Handlers) {
  const latest = useLatest(handlers);
  const formatMessage = useFormatMessage();
  const showActionSheet = actionSheet.useShow();
  const { pickDocument, pickPictures } = usePickers({ crop, cropperOptions, multiple });
  const { addWarningToast } = useToasts();

  const isAccepted = async (picked: readonly PickedFile[]): Promise<boolean> => {
    if (picked.length === 0) return false;
    if (picked.length > maxBatchSize) {
      await addWarningToast(maxBatchSizeError);
      return false;
    }
    const rejected = picked.filter((file) => !isWithinLimits(category)(file));
    if (rejected.length === 0) return true;
    for (const { file } of rejected) {
      const replacements = { maxSize: maxSizeMB[category], name: file.name };
      await addWarningToast({ message: 'toasts.uploads.create.warning.wrongMimeTypeOrAllowedSize', replacements });
    }
    await latest.current.onSelectError?.(rejected);
    return false;
  };

  const choices = [
    ...(imagesAllowed
      ? [
          { id: 'global.actions.takePicture', pick: () => pickPictures('CAMERA') },
          { id: 'global.actions.chooseFromLibrary', pick: () => pickPictures('PHOTO_LIBRARY') },
        ]
      : []),
    ...(documentsAllowed ? [{ id: 'global.actions.chooseADocument', pick: pickDocument }] : []),
    { id: 'global.actions.cancel', pick: async () => [] },
  ];

  const select = async () => {
    const chosen = await showActionSheet({
      cancelIndex: choices.length - 1,
      labels: choices.map(({ id }) => formatMessage({ id })),
      title: formatMessage({ id: 'global.actions.selectFile' }),
    });
    try {
      const picked = (await choices[chosen]?.pick()) ?? [];
      if (!(await isAccepted(picked))) return;
      const files = await Promise.all(picked.map(readPickedFile));
      await latest.current.onSelect?.(files);
      await latest.current.onReady?.(files);
    } catch (failure) {
      await latest.current.onReadyError?.(failure);
    }
  };

  const trigger = { disabled, onClick: select, type: 'button' } as const;
  return children ? cloneElement(Button, trigger, children) : cloneElement(Button, trigger);
}
