/*
 * Draws the arrow, the caller's children and the cross in one row, whose side cells stay even when
 * their button is missing. The previous step is read from the store, where the current
 * `DialogStep` has put it; the arrow makes it the current step, and the steps then swap their
 * content. Reading goes by the one open dialog but the operations go by `id`, so `id` has to be
 * that of the dialog around the toolbar.
 */
import type { PropsWithChildren } from 'react';
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { noop } from '@/services/primitives/noop';
import { useSelector } from '../../model/storeBindings';
import { AngleIcon } from '../../svg/icons';
import { CloseButton } from '../buttons/CloseButton';
import { Column, Row } from '../layout/boxes';
import { colors } from '../theme/colors';
import { Button } from '../touchables/touchables';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import { dialogSelector } from './dialogSelector';
import { useDialogs } from './useDialogs';

type Props = PropsWithChildren<{
  closable?: boolean;
  /** The dialog's. */
  id: string;
  /** Runs when the cross has closed the dialog. */
  onClose?: () => void;
}>;

const selectDialog = dialogSelector();

/** The top of a dialog: the arrow back to the previous step, and the cross. Without either there is no toolbar. */
export const DialogToolbar = DisplayNameHoC('DialogToolbar')(
  ({ children, closable = true, id, onClose = noop }: Props) => {
    // A dialog opened without steps has no `step` in the store, which gives undefined and so no
    // arrow.
    const previous = useSelector((state) => selectDialog(state).get('step')?.get('previous'));
    const { closeDialog, setDialogCurrentStep } = useDialogs();
    const { back } = useSpokenTexts();
    // The children go too: with `closable` false, a title passed here is missing on a first step
    // and appears on the second.
    if (!previous && !closable) return null;
    return (
      <Column grow={0} shrink={0} style={{ padding: 8 }}>
        <Row justify="space-between">
          <Row align="center" basis={0}>
            {previous && (
              <Button hitSlop={12} label={back} onClick={() => setDialogCurrentStep(id, previous)} type="button">
                <AngleIcon fill="blue900" rotate={90} size={24} />
              </Button>
            )}
          </Row>
          <Column>{children}</Column>
          <Row align="center" basis={0} justify="flex-end">
            {closable && (
              <CloseButton
                color={colors.blue900}
                onClick={() => {
                  closeDialog(id);
                  onClose();
                }}
                size={24}
              />
            )}
          </Row>
        </Row>
      </Column>
    );
  },
);
