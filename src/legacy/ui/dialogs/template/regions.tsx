import type { PropsWithChildren } from 'react';
import { SafeArea } from '@/design/shared/SafeArea';
import { safeArea } from '@/device/safe-area';
import { isNotched } from '../../../environment/layoutSizes';
import { ScrollLayout } from '../../keyboard/ScrollLayout';
import { useMediaQueries } from '../../layout/useMediaQueries';

/** Keeps a dialog's content clear of the window's lower edge, on which a sheet lies. */
export const DialogSafeArea = ({ children }: PropsWithChildren) => (
  <SafeArea grow={1} shrink={1}>
    {children}
  </SafeArea>
);

/** The middle of a dialog, between its toolbar and its actions. */
export const DialogScrollView = ({ children }: PropsWithChildren) => <ScrollLayout>{children}</ScrollLayout>;

/** The row of buttons below, which keeps clear of the window's edge by itself if nothing around it does. */
export const DialogActions = ({ children }: PropsWithChildren) => {
  const screen = useMediaQueries();
  const { bottom } = safeArea.useInsets();
  // A browser's window may have the size of a notched phone, but none of its safe area, which leaves room enough.
  const hasRoom = isNotched(screen) && bottom > 0;
  return (
    <SafeArea
      edges={['bottom']}
      flexDir="row"
      justify="center"
      style={{ padding: 16, paddingBottom: hasRoom ? 0 : 16 }}
    >
      {children}
    </SafeArea>
  );
};
