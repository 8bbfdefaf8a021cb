import { useRef } from 'react';
import { Pressable, type PressableProps } from './Pressable';
import { keepsFocus } from './platformStyles';

type Props = PressableProps & { onPress: () => void };

/** Acts as soon as it is touched, before its field could lose the focus. Keyboards and screen readers only press it. */
export function PressableInField({ onPress, ...props }: Props) {
  const hasActed = useRef(false);
  return (
    <Pressable
      {...keepsFocus}
      {...props}
      onPressIn={() => {
        hasActed.current = true;
        onPress();
      }}
      onPress={() => {
        if (!hasActed.current) onPress();
        hasActed.current = false;
      }}
    />
  );
}
