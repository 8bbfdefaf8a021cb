import { Animated } from 'react-native';
import { useLoop } from '@/design/shared/useLoop';
import { SpinnerIcon } from '../../svg/icons';
import { colors } from '../theme/colors';

/** A turning open circle. It says nothing to screen readers: what holds it does. */
export function Spinner({ color = colors.transparent, size }: { color?: string; size: number }) {
  const turn = useLoop({ duration: 1000 });
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ height: size, transform: [{ rotate }], width: size }}>
      <SpinnerIcon fill={color} size={size} />
    </Animated.View>
  );
}
