import type { PropsWithChildren } from 'react';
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
      {children}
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
      return <Column style={{ backgroundColor, overflow: 'hidden', width: layout.windowWidth }}>{children}</Column>;
    }
    const maxHeight = Number.parseInt(getNativeModalHeight({ ...layout, fixedHeight }), 10);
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
        {children}
      </Column>
    );
  },
);
