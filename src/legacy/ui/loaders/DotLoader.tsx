import { Animated, StyleSheet } from 'react-native';
import { nativeDriver } from '@/design/shared/platformStyles';
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { Column, Row } from '../layout/boxes';
import { colors } from '../theme/colors';
import { useLoop } from './useLoop';

const diameters = { SMALL: 8, MEDIUM: 16, LARGE: 32 } as const;

/** How visible each dot is at these points of a round. */
const progress = [0, 0.17, 0.33, 0.5, 0.67, 0.83, 1];
const dots = [
  [0, 0, 0.5, 1, 0.5, 0, 0],
  [0, 0, 0, 0.5, 1, 0.5, 0],
  [0, 0, 0, 0, 0.5, 1, 0.5],
];

type Props = { noPadding?: boolean; size?: keyof typeof diameters };

/** Three dots that light up in turn, for where content is being fetched. */
export function DotLoader({ noPadding = false, size = 'MEDIUM' }: Props) {
  const round = useLoop({ duration: 2000, useNativeDriver: nativeDriver });
  const spoken = useSpokenTexts();
  const diameter = diameters[size];
  const dot = { borderRadius: diameter / 2, height: diameter, width: diameter };
  return (
    <Column align="center" aria-label={spoken.loading} role="progressbar">
      <Row
        grow={0}
        justify="space-around"
        style={{ paddingVertical: noPadding ? 0 : diameter * 2, width: diameter * 3 + 16 }}
      >
        {dots.map((opacities) => (
          <Animated.View
            key={opacities.indexOf(1)}
            style={[styles.dot, dot, { opacity: round.interpolate({ inputRange: progress, outputRange: opacities }) }]}
          />
        ))}
      </Row>
    </Column>
  );
}

const styles = StyleSheet.create({ dot: { backgroundColor: colors.lightBlue900, marginHorizontal: 4 } });
