import type { ComponentType, PropsWithChildren } from 'react';
import type { ModalProps } from 'react-native';
import { BrandSymbolLoader } from '@/design/kelvora-ui/BrandSymbolLoader';
import { Modal } from '@/design/shared/Modal';
import { noop } from '@/services/primitives/noop';
import { useFormatMessage } from '../../i18n/useFormatMessage';
import { useSelector } from '../../model/storeBindings';
import { useViewSize } from '../layout/useViewSize';
import { ShowForSmallOnly } from '../layout/visibility';
import { Toasts } from '../toasts/Toasts';
import { DialogContent, type DialogContentProps, DialogOverlay } from './DialogContent';
import { dialogSelector } from './dialogSelector';
import { type DialogOperations, useDialogs } from './useDialogs';
import { useIsDialogOpen } from './useIsDialogOpen';
import { useReleasedDialog } from './useReleasedDialog';

export type ManagerProps = Omit<DialogOperations, 'openDialog' | 'setDialogPreviousStep'> & {
  id: string;
  loading: boolean;
};

type Props = DialogContentProps & {
  /** Without it the dialog fades in on wide windows and rises on small ones. */
  animationType?: ModalProps['animationType'];
  /** The id of the text by which screen readers call the dialog. */
  contentLabel?: string;
  id: string;
  /** Draws nothing. Mounted as long as the dialog is open, it prepares what the dialog needs. */
  Manager?: ComponentType<ManagerProps>;
  /** Runs once after each showing, however the dialog was closed. */
  onClose?: () => void;
};

/**
 * A dialog that its own controls alone close. Screens always draw it; it shows while the store names its id. As long as it
 * is loading, its content is not there at all.
 */
export function Dialog({ animationType, contentLabel, ...props }: Props) {
  const isOpen = useIsDialogOpen(props.id);
  const { viewportIsMedium } = useViewSize();
  const formatMessage = useFormatMessage();
  if (!isOpen) return null;
  return (
    <Modal
      animationType={animationType || (viewportIsMedium ? 'fade' : 'slide')}
      aria-label={contentLabel && formatMessage({ id: contentLabel })}
      onRequestClose={noop}
      supportedOrientations={['landscape', 'portrait']}
      transparent
    >
      <DialogOverlay>
        <ManagedDialogContent {...props} />
      </DialogOverlay>
    </Modal>
  );
}

const selectDialog = dialogSelector();

function ManagedDialogContent({ children, id, Manager, onClose, ...box }: Props) {
  const loading = useSelector((state) => selectDialog(state).get('loading') ?? false);
  const { closeDialog, setDialogCurrentStep, setDialogLoading, unsetDialogLoading } = useDialogs();
  useReleasedDialog(id, onClose);
  const operations = { closeDialog, setDialogCurrentStep, setDialogLoading, unsetDialogLoading };
  return (
    <>
      {Manager && <Manager {...operations} id={id} loading={loading} />}
      <LoadableDialogContent {...box} loading={loading}>
        <ShowForSmallOnly>
          <Toasts />
        </ShowForSmallOnly>
        {children}
      </LoadableDialogContent>
    </>
  );
}

const LoadableDialogContent = ({ loading, ...props }: PropsWithChildren<DialogContentProps> & { loading: boolean }) =>
  loading ? (
    <BrandSymbolLoader.Wrapper>
      <BrandSymbolLoader />
    </BrandSymbolLoader.Wrapper>
  ) : (
    <DialogContent {...props} />
  );
