import type { PropsWithChildren } from 'react';
import { KeptClear, SafeArea } from '@/design/shared/SafeArea';
import { platform } from '@/device/platform';
import { safeArea } from '@/device/safe-area';
import { getNativeModalHeight } from '../../environment/layoutSizes';
import { Column } from '../layout/boxes';
import { useMediaQueries } from '../layout/useMediaQueries';
import { colors } from '../theme/colors';
import { radius } from '../theme/sizes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';

/** What lies around the box: a shade on wide windows. Small ones have room for the box alone. */
export const DialogOverlay = DisplayNameHoC('DialogOverlay')(({ children }: PropsWithChildren) => {
  const { deviceKeyboard, windowSize } = useMediaQueries();
  const { bottom } = safeArea.useInsets();
  const isSmall = windowSize === 'small';
  const keyboardHeight = deviceKeyboard.get('height');
  // On Android a dialog makes room for the keyboard and the system's bar; on iPhones what it scrolls reaches below them.
  const room = platform.os === 'ios' ? (isSmall ? 0 : keyboardHeight) : Math.max(keyboardHeight, isSmall ? bottom : 0);
  return (
    <Column
      align="center"
      justify="center"
      style={{ backgroundColor: isSmall ? colors.white : colors.overlay, paddingBottom: room }}
    >
      <KeptClear edges={platform.os === 'ios' ? [] : ['bottom']}>{children}</KeptClear>
    </Column>
  );
});

export type DialogContentProps = PropsWithChildren<{
  /** A colour's value. */
  backgroundColor?: string;
  /** On wide windows; on small ones the corners are square. */
  borderRadius?: number;
  /** Takes a fixed height on wide windows, however little the dialog holds. */
  fixedHeight?: boolean;
}>;

/** The box with the dialog's content. It fills a small window. */
export const DialogContent = DisplayNameHoC('DialogContent')(
  ({ backgroundColor = colors.white, borderRadius = radius, children, fixedHeight }: DialogContentProps) => {
    const layout = useMediaQueries();
    if (layout.windowSize === 'small') {
      return (
        <SafeArea edges={['top']} style={{ backgroundColor, flex: 1, overflow: 'hidden', width: layout.windowWidth }}>
          {children}
        </SafeArea>
      );
    }
    // A browser's keyboard takes no room. The box must not change under a click that ends the writing.
    const deviceKeyboard = layout.deviceKeyboard.set('open', layout.deviceKeyboard.get('height') > 0);
    const maxHeight = Number.parseInt(getNativeModalHeight({ ...layout, deviceKeyboard, fixedHeight }), 10);
    return (
      <Column
        grow={0}
        style={{
          backgroundColor,
          borderRadius,
          height: fixedHeight ? maxHeight : undefined,
          maxHeight,
          overflow: 'hidden',
          width: 600,
        }}
      >
        <KeptClear>{children}</KeptClear>
      </Column>
    );
  },
);
