import type { PropsWithChildren } from 'react';
import { StyleSheet } from 'react-native';
import { Overlay } from '@/design/shared/Overlay';
import { platform } from '@/device/platform';
import { noop } from '@/services/primitives/noop';
import { Column, SafeArea } from '../../layout/boxes';
import { useMediaQueries } from '../../layout/useMediaQueries';
import type { ColorName } from '../../theme/colors';
import { useDialogs } from '../useDialogs';
import { useIsDialogOpen } from '../useIsDialogOpen';
import { useReleasedDialog } from '../useReleasedDialog';
import { Background } from './Background';
import { DesktopView } from './DesktopView';
import { MobileView } from './MobileView';

type Props = PropsWithChildren<{
  /** Fades in on wide windows and rises on small ones. */
  animated?: boolean;
  backgroundColor?: ColorName;
  /** Whether it also closes by a touch beside it, by Android's back key and, on iPhones, by being pulled down. */
  dismissable?: boolean;
  /** On small windows. */
  distanceFromTop?: number;
  /** As high as there is room, however little it holds. */
  fullScreen?: boolean;
  /** The same on wide windows, where it then fills the whole window. */
  fullScreenDesktop?: boolean;
  id: string;
  /** Runs when the user has closed it in one of the ways of `dismissable`. */
  onClose?: () => void;
}>;

/**
 * A box on wide windows, on small ones a sheet at the lower edge. Screens always draw it; it shows while the store names its
 * id.
 */
export const Dialog = (props: Props) => useIsDialogOpen(props.id) && <OpenDialog {...props} />;

function OpenDialog({
  animated = false,
  backgroundColor = 'white',
  children,
  dismissable = false,
  distanceFromTop = 0,
  fullScreen = false,
  fullScreenDesktop = false,
  id,
  onClose = noop,
}: Props) {
  const { deviceKeyboard, windowSize } = useMediaQueries();
  const { closeDialog } = useDialogs();
  useReleasedDialog(id);
  const isWide = windowSize !== 'small';
  const isAndroid = platform.os === 'android';
  const grow = fullScreen || fullScreenDesktop ? 1 : 0;
  const dismiss = async () => {
    await closeDialog(id);
    onClose();
  };
  const view = { animated, onDismiss: dismissable ? dismiss : undefined };
  const content = (
    <Background colorName={backgroundColor} grow={grow}>
      {isWide && fullScreenDesktop ? <SafeArea>{children}</SafeArea> : children}
    </Background>
  );
  return (
    <Overlay onBack={view.onDismiss}>
      {/* The other views have a shade of their own. */}
      {isAndroid && (!isWide || fullScreenDesktop) && (
        <Background colorName="overlay" style={StyleSheet.absoluteFill} />
      )}
      <Column style={{ paddingBottom: isAndroid ? deviceKeyboard.get('height') : 0 }}>
        {isWide ? (
          <DesktopView {...view} fullScreenDesktop={fullScreenDesktop}>
            {content}
          </DesktopView>
        ) : (
          <MobileView {...view} distanceFromTop={distanceFromTop} grow={grow}>
            {content}
          </MobileView>
        )}
      </Column>
    </Overlay>
  );
}
