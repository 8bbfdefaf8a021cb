/*
 * Lays out the top row of a dialog and the button that closes it through the store. The slots
 * start from a basis of 0, so their width comes from `grow` and not from their content: with equal
 * values both ends are equally wide, and a title between them stays in the middle.
 */
import type { PropsWithChildren } from 'react';
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { noop } from '@/services/primitives/noop';
import { CloseIcon } from '../../../svg/icons';
import { Column, Row } from '../../layout/boxes';
import { colors } from '../../theme/colors';
import { disabled as dimmed } from '../../theme/disabled';
import { Button } from '../../touchables/touchables';
import { useDialogs } from '../useDialogs';

/** The top row of a dialog, with a slot at either end and, if need be, a title between them. */
export const DialogToolbar = ({ children }: PropsWithChildren) => (
  <Row align="center" grow={0} justify="space-between" shrink={0} style={{ paddingHorizontal: 16 }}>
    {children}
  </Row>
);

type SlotProps = PropsWithChildren<{ grow?: number }>;

export const DialogToolbarLeft = ({ children, grow }: SlotProps) => (
  <Column align="flex-start" basis={0} grow={grow} justify="center">
    {children}
  </Column>
);

/**
 * Mirrors the left slot and differs only in `align`, so a change to the basis or `grow` of one
 * belongs in both, or the title shifts.
 */
export const DialogToolbarRight = ({ children, grow }: SlotProps) => (
  <Column align="flex-end" basis={0} grow={grow} justify="center">
    {children}
  </Column>
);

type ButtonProps = {
  dialogId: string;
  /**
   * Goes to the button as well as to its style, so that it looks as inactive as it is.
   */
  disabled?: boolean;
  /** Runs when the dialog is closed. */
  onClose?: () => void;
};

/** The cross that closes a dialog. */
export function DialogToolbarRightButton({ dialogId, disabled = false, onClose = noop }: ButtonProps) {
  const { closeDialog } = useDialogs();
  const { close } = useSpokenTexts();
  return (
    <Button
      disabled={disabled}
      hitSlop={12}
      label={close}
      onClick={async () => {
        // Waits for the store, so that `onClose` finds the dialog already closed, for instance
        // when it opens another one. If closing fails, `onClose` does not run.
        await closeDialog(dialogId);
        onClose();
      }}
      style={dimmed({ disabled })}
      type="button"
    >
      <CloseIcon fill={colors.blue900} size={24} />
    </Button>
  );
}
