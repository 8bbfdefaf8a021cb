import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { actionSheet } from '@/device/action-sheet';
import { useFormatMessage } from '../../i18n/useFormatMessage';
import type { SelectedFile } from '../../model/entities/uploads/pickedFiles';
import { maxSizeMB } from '../../model/entities/uploads/uploadLimits';
import { maxBatchSize as defaultMaxBatchSize } from '../../model/entities/uploads/uploadVocabulary';
import type { ButtonType } from '../theme/button';
import type { NewToast } from '../toasts/toastOperations';
import { useToasts } from '../toasts/useToasts';
import { isWithinLimits, type PickedCategory } from './isWithinLimits';
import { type PictureOptions, usePickers } from './usePickers';

type Files = readonly SelectedFile[];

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
  onSelect?: (files: Files) => unknown;
  /** Comes after `onSelect` has settled. */
  onReady?: (files: Files) => unknown;
  /** One of the two before has failed, or a document couldn't be read. */
  onReadyError?: (failure: unknown) => unknown;
  /** Gets those of a selection that can't be uploaded. The others are dropped with them. */
  onSelectError?: (rejected: Files) => unknown;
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
  onReady,
  onReadyError,
  onSelect,
  onSelectError,
}: FileSelectProps & Handlers) {
  const formatMessage = useFormatMessage();
  const showActionSheet = actionSheet.useShow();
  const { pickDocument, pickPictures } = usePickers({ crop, cropperOptions, multiple });
  const { addWarningToast } = useToasts();

  const isAccepted = async (files: Files): Promise<boolean> => {
    if (files.length === 0) return false;
    if (files.length > maxBatchSize) {
      await addWarningToast(maxBatchSizeError);
      return false;
    }
    const rejected = files.filter((file) => !isWithinLimits(category)(file));
    if (rejected.length === 0) return true;
    for (const { file } of rejected) {
      const replacements = { maxSize: maxSizeMB[category], name: file.name };
      await addWarningToast({ message: 'toasts.uploads.create.warning.wrongMimeTypeOrAllowedSize', replacements });
    }
    await onSelectError?.(rejected);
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
      const files = (await choices[chosen]?.pick()) ?? [];
      if (!(await isAccepted(files))) return;
      await onSelect?.(files);
      await onReady?.(files);
    } catch (failure) {
      await onReadyError?.(failure);
    }
  };

  const trigger = { disabled, onClick: select, type: 'button' } as const;
  return children ? cloneElement(Button, trigger, children) : cloneElement(Button, trigger);
}
