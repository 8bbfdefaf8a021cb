/*
 * Derives all measures from one diameter, so the loader grows as a whole with `size`. The dots
 * show no text, so the column carries the role and a spoken label for screen readers.
 */
import { StyleSheet } from 'react-native';
import { LitDots } from '@/design/shared/LitDots';
import { useSpokenTexts } from '@/design/shared/spokenTexts';
import { Column, Row } from '../layout/boxes';
import { colors } from '../theme/colors';

const diameters = { SMALL: 8, MEDIUM: 16, LARGE: 32 } as const;

type Props = { noPadding?: boolean; size?: keyof typeof diameters };

/** Three dots that light up in turn, for where content is being fetched. */
export function DotLoader({ noPadding = false, size = 'MEDIUM' }: Props) {
  const spoken = useSpokenTexts();
  // At `MEDIUM` the diameter of 16 gives a row 16 × 3 + 16 = 64 wide with 32 above and below.
  // `noPadding` drops only the latter.
  const diameter = diameters[size];
  // Half the diameter as radius makes the square a circle.
  const dot = { borderRadius: diameter / 2, height: diameter, width: diameter };
  return (
    <Column align="center" aria-label={spoken.loading} justify="center" role="progressbar">
      <Row
        grow={0}
        justify="space-around"
        style={{ paddingVertical: noPadding ? 0 : diameter * 2, width: diameter * 3 + 16 }}
      >
        <LitDots duration={2000} style={[styles.dot, dot]} />
      </Row>
    </Column>
  );
}

const styles = StyleSheet.create({ dot: { backgroundColor: colors.lightBlue900, marginHorizontal: 4 } });
