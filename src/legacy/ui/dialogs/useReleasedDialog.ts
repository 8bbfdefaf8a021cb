import { useEffect, useEffectEvent } from 'react';
import { noop } from '@/services/primitives/noop';
import { useDialogs } from './useDialogs';

/**
 * For the content of an open dialog. When it goes, even if only because its screen does, the dialog counts as closed; else
 * no other could ever open.
 */
export const useReleasedDialog = (id: string, onReleased: () => void = noop): void => {
  const { closeDialog } = useDialogs();
  const release = useEffectEvent(async () => {
    await closeDialog(id);
    onReleased();
  });
  useEffect(
    () => () => {
      release();
    },
    [],
  );
};
