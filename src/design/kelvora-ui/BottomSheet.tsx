/*
 * Holds whether a sheet is open and picks its form: a popover from breakpoints.large upwards,
 * below that a panel that is dragged on iOS and has a close button elsewhere. The trigger and the
 * content open and close it through context. The state sits above that choice, so a sheet stays
 * open when the window crosses the limit.
 */
import {
  type ComponentType,
  createContext,
  type PropsWithChildren,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { platform } from '@/device/platform';
import { noop } from '@/services/primitives/noop';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { DraggedPanel, Panel } from './BottomSheetPanel';
import { Popover } from './BottomSheetPopover';
import { breakpoints } from './tokens';

type Sheet = { open: () => void; close: () => void };

/**
 * Without a BottomSheet around them, open and close do nothing.
 */
const BottomSheetContext = createContext<Sheet>({ open: noop, close: noop });

export const useBottomSheetContext = (): Sheet => use(BottomSheetContext);

export type BottomSheetProps = PropsWithChildren<{
  /** Opens the sheet through the context. */
  Trigger: ComponentType;
  title: string;
  /** Runs after the sheet has closed. */
  onClose?: () => void;
}>;

/** A panel that rises from the bottom; on wide windows a card beside its trigger. */
export function BottomSheet({ Trigger, title, onClose = noop, children }: BottomSheetProps) {
  const [isOpen, setOpen] = useState(false);
  const { windowWidth } = useViewportDimensions();
  const wasOpen = useRef(false);
  // Reads the latest onClose without being a dependency, so a new function from the parent doesn't
  // run the effect again.
  const tellClosed = useEffectEvent(() => onClose());
  useEffect(() => {
    // Tells just the step from open to closed. The ref starts false, so the first run is silent;
    // it must be updated after the test.
    if (wasOpen.current && !isOpen) tellClosed();
    wasOpen.current = isOpen;
  }, [isOpen]);
  const close = () => setOpen(false);
  const content = { title, onClose: close, children };
  const trigger = <Trigger />;
  return (
    <BottomSheetContext value={{ open: () => setOpen(true), close }}>
      {windowWidth >= breakpoints.large ? (
        <Popover {...content} isOpen={isOpen} trigger={trigger} />
      ) : (
        <View>
          {trigger}
          {isOpen && (platform.os === 'ios' ? <DraggedPanel {...content} /> : <Panel {...content} />)}
        </View>
      )}
    </BottomSheetContext>
  );
}
