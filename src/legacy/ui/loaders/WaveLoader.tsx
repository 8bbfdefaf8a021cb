import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { useLoop } from '@/design/shared/useLoop';
import { colors } from '../theme/colors';

const sides = { SMALL: 24, MEDIUM: 40, LARGE: 48 } as const;

/** In the middle of a round the outer ring, invisible by then, becomes the inner one. */
const progress = [0, 0.5, 0.501, 1];
/** Diameters are in sides of the box. */
const rings = [
  { diameters: [1, 1.5, 0.5, 1], opacities: [1, 0, 0, 1] },
  { diameters: [0.5, 1, 1, 1.5], opacities: [0, 1, 1, 0] },
];

type Props = { size?: keyof typeof sides; style?: StyleProp<ViewStyle> };

/** Two rings that grow and fade: a small sign beside or upon what isn't ready. */
export function WaveLoader({ size = 'MEDIUM', style }: Props) {
  // Sizes change, which only the app's own thread can do.
  const round = useLoop({ duration: 2400, useNativeDriver: false });
  const spoken = useSpokenTexts();
  const side = sides[size];
  return (
    <View aria-label={spoken.loading} role="progressbar" style={[{ height: side, width: side }, style]}>
      {rings.map(({ diameters, opacities }) => {
        const run = (values: number[]) => round.interpolate({ inputRange: progress, outputRange: values });
        const diameter = run(diameters.map((share) => share * side));
        const offset = run(diameters.map((share) => (side - share * side) / 2));
        return (
          <Animated.View
            key={diameters[0]}
            style={[
              styles.ring,
              {
                borderRadius: run(diameters.map((share) => (share * side) / 2)),
                height: diameter,
                left: offset,
                opacity: run(opacities),
                top: offset,
                width: diameter,
              },
            ]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  ring: { borderColor: colors.lightBlue900, borderWidth: 1, position: 'absolute' },
});
