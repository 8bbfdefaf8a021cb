import type { PropsWithChildren } from 'react';
import { Outside } from '@/design/shared/Overlay';
import { KeptClear } from '@/design/shared/SafeArea';
import { BorderRadius } from '../../forms/BorderRadius';
import { Column } from '../../layout/boxes';
import { Background } from './Background';
import { FadeIn } from './entrances';

export type ViewProps = PropsWithChildren<{
  animated: boolean;
  /** Missing where only the dialog's own controls close it. */
  onDismiss?: () => void;
}>;

/** A box over a shade, beside which a touch may close it. */
const DismissableContainer = ({ children, onDismiss }: Omit<ViewProps, 'animated'>) => (
  <Background align="center" colorName="overlay" justify="center">
    <Column grow={0} style={{ maxHeight: '90%', width: 600, zIndex: 1 }}>
      <BorderRadius bottomLeft={8} bottomRight={8} topLeft={8} topRight={8}>
        <KeptClear>{children}</KeptClear>
      </BorderRadius>
    </Column>
    {onDismiss && <Outside onPress={onDismiss} />}
  </Background>
);

/** How the dialog stands in a wide window. */
export function DesktopView({
  animated,
  children,
  fullScreenDesktop,
  onDismiss,
}: ViewProps & { fullScreenDesktop: boolean }) {
  const view = fullScreenDesktop ? (
    children
  ) : (
    <DismissableContainer onDismiss={onDismiss}>{children}</DismissableContainer>
  );
  return animated ? <FadeIn>{view}</FadeIn> : view;
}
