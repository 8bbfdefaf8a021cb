import { type ReactNode, useState } from 'react';
import { actionSheet } from '@/device/action-sheet';
import { useTranslate } from '../view-helpers/translations';
import { askForAccess, type Source } from './askForAccess';
import type { PickedFile } from './PickedFile';
import { pickDocuments, pickMedia } from './pickFiles';

type FilePickerProps = {
  /** MIME types, separated by commas; "image/*" and "video/*" stand for all pictures and all films. */
  accepts: string;
  children: (picker: { openFilePicker: () => void; permissions: Record<Source, boolean> }) => ReactNode;
  /** Lets the user cut a picture to a square. */
  cropping?: boolean;
  max: number;
  /** In bytes. */
  maxSize: number;
  onError?: (error: { id: 'MAX_SIZE_EXCEEDED' | 'PERMISSION_DENIED' }) => void;
  onSelected: (files: PickedFile[]) => void;
};

const CROP_SIZE = 1024;

type Choice = { label: string; pick: () => Promise<PickedFile[] | null> };

/** Lets the user choose files from the camera, the library or the device's documents. Needs a ViewUtilitiesProvider. */
export const FilePicker = ({ accepts, children, cropping, max, maxSize, onError, onSelected }: FilePickerProps) => {
  const translate = useTranslate();
  const showActionSheet = actionSheet.useShow();
  const [permissions, setPermissions] = useState({ camera: true, library: true });
  const accepted = accepts.split(',').map((type) => type.trim());
  const limits = { max, maxSize, onTooLarge: () => onError?.({ id: 'MAX_SIZE_EXCEEDED' }) };

  const crop = cropping
    ? {
        cancel: translate({ id: 'filePicker.cropper.cancelText' }),
        confirm: translate({ id: 'filePicker.cropper.chooseText' }),
        height: CROP_SIZE,
        title: '',
        width: CROP_SIZE,
      }
    : undefined;

  const media = (text: string, source: Source, kind: 'photo' | 'video'): Choice => ({
    label: translate({ id: `filePicker.actionSheet.${text}` }),
    pick: async () => {
      const { isAllowed, isBlocked } = await askForAccess(source);
      if (isBlocked) setPermissions((before) => ({ ...before, [source]: false }));
      if (isAllowed) return pickMedia({ crop, kind, source }, limits);
      onError?.({ id: 'PERMISSION_DENIED' });
      return null;
    },
  });

  const choices: Choice[] = [
    // The same word in every country.
    { label: 'Annulla', pick: async () => null },
    ...(accepted.includes('image/*')
      ? [media('cameraImage', 'camera', 'photo'), media('selectImage', 'library', 'photo')]
      : []),
    ...(accepted.includes('video/*')
      ? [media('cameraVideo', 'camera', 'video'), media('selectVideo', 'library', 'video')]
      : []),
    ...(accepted.some((type) => type !== 'image/*' && type !== 'video/*')
      ? [
          {
            label: translate({ id: 'filePicker.actionSheet.selectFile' }),
            pick: () => pickDocuments(accepted, limits),
          },
        ]
      : []),
  ];

  const openFilePicker = async () => {
    const index = await showActionSheet({ cancelIndex: 0, labels: choices.map(({ label }) => label) });
    // A picker that the user leaves, or that fails, changes nothing.
    const files = await choices[index]?.pick().catch(() => null);
    if (files) onSelected(files);
  };

  return children({ openFilePicker, permissions });
};
