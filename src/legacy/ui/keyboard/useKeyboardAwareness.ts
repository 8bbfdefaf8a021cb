import { useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  type ScrollViewProps,
  TextInput,
} from 'react-native';
import { platform } from '@/device/platform';
import { measureInWindow } from '@/services/view-helpers/measureInWindow';
import { handleKeyboardOpened, resetScrollPosition, uncovered } from './visibleField';

type Options = {
  keyboardHeight: number;
  /** What stays free between the field and the keyboard, and above the field. */
  margin?: number;
  screenHeight: number;
};

/**
 * Keeps the field that has the focus in sight while the keyboard is open. Gives the reference and the properties for the
 * scroll view that holds the field.
 */
export const useKeyboardAwareness = ({ keyboardHeight, margin = 32, screenHeight }: Options) => {
  const scrollView = useRef<ScrollViewInstance>(null);
  const position = useRef({ contentHeight: 0, scrollEdgeTop: 0 });
  const [adjustment, setAdjustment] = useState(uncovered);

  useEffect(() => {
    const view = scrollView.current;
    measureInWindow(view, ({ height: scrollViewHeight, y: scrollViewDistanceFromTop }) => {
      if (keyboardHeight === 0) {
        setAdjustment(resetScrollPosition({ ...position.current, scrollViewHeight }));
        return;
      }
      const field = TextInput.State.currentlyFocusedInput();
      if (!field || !view?.contains(field)) return;
      measureInWindow(field, ({ height: textInputHeight, y: textInputDistanceFromTop }) =>
        setAdjustment(
          handleKeyboardOpened({
            keyboardHeight,
            margin,
            screenHeight,
            scrollEdgeTop: position.current.scrollEdgeTop,
            scrollViewDistanceFromTop,
            scrollViewHeight,
            textInputDistanceFromTop,
            textInputHeight,
          }),
        ),
      );
    });
  }, [keyboardHeight, margin, screenHeight]);

  // Only now does the view have the room at its end into which it may have to scroll.
  useEffect(() => {
    const { scrollTo } = adjustment;
    if (scrollTo === undefined) return;
    position.current.scrollEdgeTop = scrollTo;
    scrollView.current?.scrollTo({ animated: true, y: scrollTo });
  }, [adjustment]);

  const remember = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    position.current = { contentHeight: nativeEvent.contentSize.height, scrollEdgeTop: nativeEvent.contentOffset.y };
  };
  const { insetBottom } = adjustment;
  const properties = {
    automaticallyAdjustContentInsets: false,
    // Android knows no insets; a border leaves the caller its padding.
    contentContainerStyle: platform.os === 'android' && { borderBottomWidth: insetBottom, borderColor: 'transparent' },
    contentInset: { bottom: insetBottom },
    keyboardDismissMode: 'interactive',
    keyboardShouldPersistTaps: 'handled',
    onContentSizeChange: (_width, height) => {
      if (keyboardHeight === 0) return;
      scrollView.current?.scrollTo({ animated: true, y: position.current.scrollEdgeTop });
      position.current.contentHeight = height;
    },
    onMomentumScrollEnd: remember,
    onScroll: remember,
    scrollEventThrottle: 16,
  } satisfies ScrollViewProps;
  return [scrollView, properties] as const;
};
