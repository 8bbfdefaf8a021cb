import type { PropsWithChildren } from 'react';
import { Modal } from 'react-native';

type Props = PropsWithChildren<{ onBack?: () => void }>;

const ignore = () => undefined;

/**
 * A layer over the whole window, whose places are those that elements are measured at. `onBack` answers the back key,
 * which otherwise does nothing.
 */
export function Overlay({ onBack = ignore, children }: Props) {
  return (
    <Modal transparent animationType="none" statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
      {children}
    </Modal>
  );
}
