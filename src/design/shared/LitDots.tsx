import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useLoop } from './useLoop';

/** How visible each dot is at these points of a round. Before the first all are transparent. */
const progress = [0, 0.17, 0.33, 0.5, 0.67, 0.83, 1];
const dots = [
  [0, 0, 0.5, 1, 0.5, 0, 0],
  [0, 0, 0, 0.5, 1, 0.5, 0],
  [0, 0, 0, 0, 0.5, 1, 0.5],
] as const;

/** Three dots that light up in turn; `duration` is that of a round in milliseconds. */
export function LitDots({ duration, style }: { duration: number; style: StyleProp<ViewStyle> }) {
  const round = useLoop({ duration });
  return dots.map((opacities) => (
    <Animated.View
      key={opacities.indexOf(1)}
      style={[style, { opacity: round.interpolate({ inputRange: progress, outputRange: [...opacities] }) }]}
    />
  ));
}
