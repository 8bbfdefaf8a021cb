import type { PropsWithChildren } from 'react';
import { safeArea } from '@/device/safe-area';
import { isNotched } from '../../../environment/layoutSizes';
import { ScrollLayout } from '../../keyboard/ScrollLayout';
import { Row, SafeArea } from '../../layout/boxes';
import { useMediaQueries } from '../../layout/useMediaQueries';

/** Keeps a dialog's content clear of the window's lower edge, on which a sheet lies. */
export const DialogSafeArea = ({ children }: PropsWithChildren) => <SafeArea>{children}</SafeArea>;

/** The middle of a dialog, between its toolbar and its actions. */
export const DialogScrollView = ({ children }: PropsWithChildren) => <ScrollLayout>{children}</ScrollLayout>;

/** The row of buttons below. */
export const DialogActions = ({ children }: PropsWithChildren) => {
  const screen = useMediaQueries();
  const { bottom } = safeArea.useInsets();
  // A browser's window may have the size of a notched phone, but none of its safe area, which leaves room enough.
  const hasRoom = isNotched(screen) && bottom > 0;
  return (
    <Row grow={0} justify="center" shrink={0} style={{ padding: 16, paddingBottom: hasRoom ? 0 : 16 }}>
      {children}
    </Row>
  );
};
