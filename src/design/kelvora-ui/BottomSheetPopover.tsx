import { type ComponentRef, type PropsWithChildren, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { type Frame, measureInWindow } from '@/services/view-helpers/measureInWindow';
import { cardStyleOf } from '../shared/OptionsMenu';
import { Outside, Overlay } from '../shared/Overlay';
import { BottomSheetHeader } from './BottomSheetHeader';
import { skin } from './skin';

type Size = { width: number; height: number };

/** Between the trigger and the card. */
const gap = 4;

/** Below the trigger, else above it, and there along its left edge, else along its right one. */
export const placePopover = (trigger: Frame, card: Size, window: Size) => {
  const right = trigger.x + trigger.width - card.width;
  const below = trigger.y + trigger.height + gap;
  const above = trigger.y - card.height - gap;
  const candidates = [
    { left: trigger.x, top: below },
    { left: right, top: below },
    { left: trigger.x, top: above },
    { left: right, top: above },
  ];
  const fits = ({ left, top }: { left: number; top: number }) =>
    left > 0 && top > 0 && left + card.width < window.width && top + card.height < window.height;
  return candidates.find(fits) ?? { left: 0, top: 0 };
};

type Props = PropsWithChildren<{ trigger: ReactNode; title: string; isOpen: boolean; onClose: () => void }>;

export function Popover({ trigger, title, isOpen, onClose, children }: Props) {
  const { windowWidth, windowHeight } = useViewportDimensions();
  const triggerBox = useRef<ComponentRef<typeof View>>(null);
  const [triggerFrame, setTriggerFrame] = useState<Frame>();
  const [card, setCard] = useState<Size>();
  const place =
    triggerFrame && card
      ? placePopover(triggerFrame, card, { width: windowWidth, height: windowHeight })
      : { left: -300, top: -300 };
  const measureTrigger = () => measureInWindow(triggerBox.current, setTriggerFrame);
  return (
    <View ref={triggerBox} style={styles.trigger}>
      {trigger}
      {isOpen && (
        <Overlay onBack={onClose}>
          <Outside onPress={onClose} />
          <View
            onLayout={({ nativeEvent }) => {
              setCard(nativeEvent.layout);
              measureTrigger();
            }}
            style={[cardStyleOf(skin), styles.card, place]}
          >
            <BottomSheetHeader title={title} kind="bodyMMedium" onClose={onClose} />
            <View style={styles.content}>{children}</View>
          </View>
        </Overlay>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  trigger: { alignSelf: 'flex-start' },
  card: { position: 'absolute', width: 320 },
  content: { paddingHorizontal: 24, paddingBottom: 24 },
});
