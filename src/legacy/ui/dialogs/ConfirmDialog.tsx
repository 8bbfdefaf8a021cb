import type { PropsWithChildren, ReactNode } from 'react';
import { noop } from '@/services/primitives/noop';
import { AlertButton, PrimaryButton, SecondaryButton } from '../buttons/buttons';
import { Column } from '../layout/boxes';
import { TranslatedLead } from '../typography/translatedTexts';
import { Dialog } from './Dialog';
import { DialogToolbar } from './DialogToolbar';
import { DialogActionsBordered, DialogBodyScrollable, DialogFooter } from './sections';

type Props = PropsWithChildren<{
  /** For steps that destroy something: the button that confirms is red. */
  alert?: boolean;
  cancelValue?: string;
  contentLabel?: string;
  id: string;
  okValue?: string;
  onCancel?: () => void;
  /** Runs when the cross has closed the dialog. */
  onClose?: () => void;
  onOk: () => void;
  subfooter?: ReactNode;
}>;

/**
 * Asks whether the user means it. The labels are ids of texts. Neither button closes the dialog: what they call does, when
 * it is done.
 */
export function ConfirmDialog({
  alert = false,
  cancelValue = 'global.actions.cancel',
  children,
  contentLabel,
  id,
  okValue = 'global.actions.confirm',
  onCancel = noop,
  onClose,
  onOk,
  subfooter,
}: Props) {
  const OkButton = alert ? AlertButton : PrimaryButton;
  return (
    <Dialog contentLabel={contentLabel} id={id}>
      <DialogToolbar id={id} onClose={onClose} />
      <DialogBodyScrollable withBottomPadding={false}>{children}</DialogBodyScrollable>
      <DialogActionsBordered hasSubfooter={Boolean(subfooter)}>
        <Column basis="50%">
          <SecondaryButton onClick={onCancel} type="button">
            <TranslatedLead translationId={cancelValue} />
          </SecondaryButton>
        </Column>
        <Column basis="50%" style={{ paddingLeft: 8 }}>
          <OkButton onClick={onOk} type="button">
            <TranslatedLead translationId={okValue} />
          </OkButton>
        </Column>
      </DialogActionsBordered>
      {subfooter && <DialogFooter>{subfooter}</DialogFooter>}
    </Dialog>
  );
}
