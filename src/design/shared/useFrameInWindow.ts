import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { keyboard } from '@/device/keyboard';
import { noop } from '@/services/primitives/noop';
import { useViewportDimensions } from '@/services/view-helpers/DimensionsProvider';
import { type Frame, measureInWindow } from '@/services/view-helpers/measureInWindow';

/** Where the view with the reference stands, as long as that is wanted. Nothing until it was measured. */
export const useFrameInWindow = (isWanted: boolean) => {
  const view = useRef<ComponentRef<typeof View>>(null);
  const [frame, setFrame] = useState<Frame>();
  const { windowHeight, windowWidth } = useViewportDimensions();
  // biome-ignore lint/correctness/useExhaustiveDependencies: in a window of another size it stands elsewhere.
  useEffect(() => {
    if (!isWanted) return;
    const measure = () => measureInWindow(view.current, setFrame);
    measure();
    // The content moves when a keyboard makes room for it.
    const stopListening = keyboard.listen({ onShow: noop, onHide: measure });
    return () => {
      stopListening();
      setFrame(undefined);
    };
  }, [isWanted, windowHeight, windowWidth]);
  return { view, frame };
};
