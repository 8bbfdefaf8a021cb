/*
 * Wraps a scroll view so that a hook, fed with the keyboard height, the screen height and a
 * margin, supplies its handlers, content style and reference. The caller's own handlers, style and
 * reference are combined with these, not replaced.
 */
import type { ComponentProps, ComponentType } from 'react';
import type { ScrollView } from 'react-native';
import { useComposedRefs } from '@/services/view-helpers/composeRefs';
import { useSelector } from '../../model/storeBindings';
import { layoutSelector } from '../layout/layoutSelector';
import { useCoveringKeyboard } from './useCoveringKeyboard';
import { useKeyboardAwareness } from './useKeyboardAwareness';

type ScrollViewProps = ComponentProps<typeof ScrollView>;

const selectScreenHeight = layoutSelector('screenHeight');

/**
 * Joins two handlers into one that passes the same arguments to both, the first one first. The
 * second may be null or undefined and is then skipped.
 */
const both =
  <Args extends unknown[]>(first: (...args: Args) => void, second?: ((...args: Args) => void) | null) =>
  (...args: Args) => {
    first(...args);
    second?.(...args);
  };

/** Makes a scroll view keep the field that is written in above the keyboard. */
export const KeyboardAwareHoC = () => (Component: ComponentType<ScrollViewProps>) => {
  const KeyboardAware = ({
    keyboardMargin,
    ref,
    ...props
  }: ScrollViewProps & {
    /** What stays free between the field and the keyboard. */
    keyboardMargin?: number;
  }) => {
    const [scrollView, awareness] = useKeyboardAwareness({
      keyboardHeight: useCoveringKeyboard(),
      margin: keyboardMargin,
      screenHeight: useSelector(selectScreenHeight),
    });
    // The order matters: awareness overrides equal names in props, and the joined values after
    // both spreads bring the caller's back in. In the style array the later entry wins, so
    // awareness prevails over the caller where both set the same property.
    return (
      <Component
        {...props}
        {...awareness}
        contentContainerStyle={[props.contentContainerStyle, awareness.contentContainerStyle]}
        onContentSizeChange={both(awareness.onContentSizeChange, props.onContentSizeChange)}
        onMomentumScrollEnd={both(awareness.onMomentumScrollEnd, props.onMomentumScrollEnd)}
        onScroll={both(awareness.onScroll, props.onScroll)}
        ref={useComposedRefs(scrollView, ref)}
      />
    );
  };
  return KeyboardAware;
};
