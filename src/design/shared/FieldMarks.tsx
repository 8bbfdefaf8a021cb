/*
 * Draws the marks for the end of a field from the colours and icons of the skin. The spinner turns
 * by itself on a looped animation, the clear button hands its press to `onClear`, and the success
 * mark only shows. The first two take their spoken labels from the shared texts.
 */
import { Animated, StyleSheet, View, type ViewProps } from 'react-native';
import { PressableInField } from './PressableInField';
import type { Skinned } from './skin';
import { useSpokenTexts } from './spokenTexts';
import { useLoop } from './useLoop';

/** What the right end of a field can hold, each 24 px wide. */

/** A ring with a turning arc. */
export function Spinner<ColorName extends string>({ skin: { colors, roles } }: Skinned<ColorName>) {
  const spoken = useSpokenTexts();
  const turn = useLoop({ duration: 600 });
  // Halfway through a round, at 0.5, the ring stands at 180 degrees. As 360 degrees looks the same
  // as 0, starting again shows no jump.
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View
      accessible
      role="progressbar"
      aria-label={spoken.loading}
      style={[
        styles.ring,
        { borderColor: colors[roles.accentPalePressed], borderTopColor: colors[roles.accentPressed] },
        { transform: [{ rotate }] },
      ]}
    />
  );
}

type ClearButtonProps = Pick<ViewProps, 'tabIndex'> & { onClear: () => void };

/** Empties a field as soon as it is touched, while the field goes on being written in. */
export function ClearButton<ColorName extends string>({
  skin: { colors, icons, roles },
  onClear,
  tabIndex,
}: ClearButtonProps & Skinned<ColorName>) {
  const spoken = useSpokenTexts();
  const { Cancel16 } = icons;
  // The disc is 24 wide, and 12 more on either side asks for a touch area of 48 without changing
  // what is drawn.
  return (
    <PressableInField label={spoken.clear} onPress={onClear} hitSlop={12} tabIndex={tabIndex}>
      <View style={[styles.disc, { backgroundColor: colors[roles.rule] }]}>
        <Cancel16 colorName={roles.emphasis} />
      </View>
    </PressableInField>
  );
}

export function SuccessMark<ColorName extends string>({ skin: { colors, icons, roles } }: Skinned<ColorName>) {
  const { Checkmark16 } = icons;
  return (
    <View style={[styles.disc, { backgroundColor: colors[roles.success] }]}>
      <Checkmark16 colorName={roles.surface} />
    </View>
  );
}

/**
 * A radius of 12 is half of 24, which makes both shapes round. On the ring only the top border has
 * the stronger colour, and that is the arc seen turning.
 */
const styles = StyleSheet.create({
  ring: { width: 24, height: 24, borderRadius: 12, borderWidth: 3 },
  disc: { width: 24, height: 24, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
