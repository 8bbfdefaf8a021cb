import type { ComponentProps } from 'react';
import { Modal as PlatformModal } from 'react-native';
import { WholeWindow } from './SafeArea';

/** The platform's modal, whose content has the whole window to itself. */
export function Modal({ children, ...props }: ComponentProps<typeof PlatformModal>) {
  return (
    <PlatformModal {...props}>
      <WholeWindow>{children}</WholeWindow>
    </PlatformModal>
  );
}
