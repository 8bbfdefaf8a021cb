/*
 * Draws a centred row of `count` dots, opaque at `current` and faint elsewhere. `current` counts
 * from 0.
 */
import { StyleSheet, View } from 'react-native';
import { Row } from '../layout/boxes';
import { type ColorName, colors } from '../theme/colors';

type Props = { colorName: ColorName; count: number; current: number };

/** A dot for each slide. */
export const PageIndicator = ({ colorName, count, current }: Props) => (
  <Row grow={0} justify="center" shrink={0} style={{ paddingTop: 16 }}>
    {Array.from({ length: count }, (_, index) => (
      <View
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
        key={index}
        style={[styles.dot, { backgroundColor: colors[colorName], opacity: index === current ? 1 : 0.3 }]}
      />
    ))}
  </Row>
);

/**
 * The radius is half the side, which makes the square a circle.
 */
const styles = StyleSheet.create({ dot: { borderRadius: 3, height: 6, marginHorizontal: 8, width: 6 } });
