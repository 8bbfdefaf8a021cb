/*
 * Draws a button with an idle and a busy look and lays a turning arc over it while it loads.
 * `kind` picks the colours from one table and `size` the padding from another. Disabled and
 * loading both block presses and share the busy colours, but only loading hides the children and
 * shows the spinner.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { nativeDriver } from '@/design/shared/platformStyles';
import { Pressable } from '@/design/ui-toolkit/Pressable';
import { View } from '@/design/ui-toolkit/View';
import { Path, Svg } from '@/design/ui-toolkit/vector';
import { type AuthColorName, authPalette } from '../authPalette';

type Look = { background: AuthColorName; border: AuthColorName };

/**
 * `satisfies` checks each name against the palette yet keeps the literal keys, from which the prop
 * `kind` takes its type. A new kind needs all three entries.
 */
const kinds = {
  primary: {
    idle: { background: 'lightBlue900', border: 'lightBlue900' },
    busy: { background: 'lightBlue300', border: 'lightBlue300' },
    spinner: 'lightBlue900',
  },
  secondary: {
    idle: { background: 'transparent', border: 'white' },
    busy: { background: 'transparent', border: 'blue300' },
    spinner: 'white',
  },
  facebook: {
    idle: { background: 'facebookDarkBlue', border: 'facebookDarkBlue' },
    busy: { background: 'facebookBlue', border: 'facebookBlue' },
    spinner: 'white',
  },
  google: {
    idle: { background: 'white', border: 'googleBlack' },
    busy: { background: 'white', border: 'googleGray' },
    spinner: 'googleBlack',
  },
} as const satisfies Readonly<Record<string, { idle: Look; busy: Look; spinner: AuthColorName }>>;

/**
 * With `xsmall` only the frame's border stands around the children.
 */
const insets = {
  xlarge: { paddingHorizontal: 24, paddingVertical: 16 },
  large: { paddingHorizontal: 24, paddingVertical: 16 },
  medium: { paddingHorizontal: 16, paddingVertical: 12 },
  small: { paddingHorizontal: 12, paddingVertical: 8 },
  xsmall: {},
} as const;

const Spinner = ({ colorName }: { colorName: AuthColorName }) => {
  // The initializer runs once, so every render shares one animated value; a fresh one per render
  // would start the effect over and throw the arc back to its beginning.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const round = Animated.timing(turn, {
      toValue: 1,
      duration: 1000,
      easing: Easing.linear,
      useNativeDriver: nativeDriver,
    });
    // Each round starts again at 0. Since 0 and 360 degrees look alike and the easing is linear,
    // the seam between two rounds can't be seen.
    const loop = Animated.loop(round);
    loop.start();
    // Ends the endless loop when the spinner goes away.
    return () => loop.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Svg width={24} height={24} viewBox="0 0 36 36" fill="none">
        <Path d="M34 18A16 16 0 1 0 18 34" stroke={authPalette[colorName]} strokeWidth={3} strokeLinecap="round" />
      </Svg>
    </Animated.View>
  );
};

type Props = {
  children: ReactNode;
  disabled?: boolean;
  kind?: keyof typeof kinds;
  loading?: boolean;
  onPress: () => void;
  size?: keyof typeof insets;
};

/** The button of the classic pages. It keeps its size while it is busy. */
export const SpinnerButton = ({
  children,
  disabled = false,
  kind = 'primary',
  loading = false,
  onPress,
  size = 'medium',
}: Props) => {
  // Loading blocks presses as well, so an impatient second press doesn't call `onPress` again.
  const isIdle = !disabled && !loading;
  // A primary button that is loading isn't idle, so it takes `busy`: lightBlue300 for background
  // and border, under a lightBlue900 arc.
  const { background, border } = kinds[kind][isIdle ? 'idle' : 'busy'];
  return (
    <Pressable
      labelledByText
      aria-busy={loading}
      disabled={!isIdle}
      onPress={onPress}
      style={[
        styles.frame,
        insets[size],
        { backgroundColor: authPalette[background], borderColor: authPalette[border] },
      ]}
    >
      <View style={loading && styles.hidden}>{children}</View>
      {loading && (
        <View style={styles.spinner}>
          <Spinner colorName={kinds[kind].spinner} />
        </View>
      )}
    </Pressable>
  );
};

/**
 * Hidden children are transparent but still laid out, which holds the button's size; the spinner
 * is positioned absolutely and adds nothing to it.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', borderRadius: 4, borderWidth: 2, maxWidth: '100%' },
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
