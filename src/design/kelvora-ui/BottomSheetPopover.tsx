/*
 * Shows the sheet as a card beside its trigger on wide windows. It needs two measurements: the
 * trigger's frame in the window and the card's own size after layout. Once both are there,
 * placePopover picks the position, and a card that changes its height is placed again.
 */
import { type PropsWithChildren, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import type { Frame } from '@/services/view-helpers/measureInWindow';
import { cardStyleOf } from '../shared/OptionsMenu';
import { Outside, Overlay } from '../shared/Overlay';
import { useFrameInWindow } from '../shared/useFrameInWindow';
import { BottomSheetContent } from './BottomSheetContent';
import { BottomSheetHeader } from './BottomSheetHeader';
import { skin } from './skin';

type Size = { width: number; height: number };

/** Between the trigger and the card. */
const gap = 4;

/** Below the trigger, else above it, and there along its left edge, else along its right one. */
export const placePopover = (trigger: Frame, card: Size, window: Size) => {
  // Left position at which the right edges of card and trigger meet.
  const right = trigger.x + trigger.width - card.width;
  const below = trigger.y + trigger.height + gap;
  const above = trigger.y - card.height - gap;
  const candidates = [
    { left: trigger.x, top: below },
    { left: right, top: below },
    { left: trigger.x, top: above },
    { left: right, top: above },
  ];
  // Touching an edge of the window doesn't count as fitting.
  const fits = ({ left, top }: { left: number; top: number }) =>
    left > 0 && top > 0 && left + card.width < window.width && top + card.height < window.height;
  // The first fit wins. Take a window of 1024 by 768, a card of 320 by 300 and a trigger at x 800,
  // y 100, 120 wide and 40 high. The left edge fails with 800 + 320 = 1120; the right one gives
  // left 600, top 144 and fits. If no candidate fits, the card goes to the top left corner.
  return candidates.find(fits) ?? { left: 0, top: 0 };
};

type Props = PropsWithChildren<{ trigger: ReactNode; title: string; isOpen: boolean; onClose: () => void }>;

export function Popover({ trigger, title, isOpen, onClose, children }: Props) {
  const { windowWidth, windowHeight } = useViewportDimensions();
  const { view, frame } = useFrameInWindow(isOpen);
  const [card, setCard] = useState<Size>();
  // The card has to be drawn before it can be measured, so it waits at negative coordinates until
  // then.
  const place =
    frame && card ? placePopover(frame, card, { width: windowWidth, height: windowHeight }) : { left: -300, top: -300 };
  return (
    <View ref={view} style={styles.trigger}>
      {trigger}
      {isOpen && (
        <Overlay onBack={onClose}>
          <View
            onLayout={({ nativeEvent }) => setCard(nativeEvent.layout)}
            style={[cardStyleOf(skin), styles.card, place]}
          >
            <BottomSheetHeader title={title} kind="bodyMMedium" onClose={onClose} />
            <BottomSheetContent>{children}</BottomSheetContent>
          </View>
          <Outside onPress={onClose} />
        </Overlay>
      )}
    </View>
  );
}

/**
 * flex-start keeps the wrapper as narrow as the trigger; stretched, it would give the wrong right
 * edge. zIndex keeps the card above Outside, which follows it in the tree.
 */
const styles = StyleSheet.create({
  trigger: { alignSelf: 'flex-start' },
  card: { position: 'absolute', zIndex: 1, width: 320, maxHeight: '100%' },
});
