/*
 * Draws one toast at a time, the last in the provider's list, and animates it in and out. Two
 * animated values share the work: `shown` runs the timed appearance and the fade, `pulled` follows
 * the finger, and their sum is the vertical place. A toast is removed from here by the close
 * button or by a swipe upwards, both through `onClose`.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet } from 'react-native';
import { nativeDriver } from '../shared/platformStyles';
import { useSpokenTexts } from '../shared/spokenTexts';
import { Flex } from './Flex';
import { Cancel16 } from './icons';
import { MaxWidth } from './MaxWidth';
import { Pressable } from './Pressable';
import { SafeArea } from './SafeArea';
import { Text } from './Text';
import { type Toast, useToasts } from './ToastsProvider';
import { TopBar } from './TopBar';
import type { KelvoraColorName } from './tokens';

type Look = readonly [background: KelvoraColorName, text: KelvoraColorName];

/**
 * `low` has the same pairs as `high` with background and text swapped.
 */
const looks: Readonly<Record<Toast['emphasis'], Readonly<Record<Toast['type'], Look>>>> = {
  high: {
    error: ['dangerRed600', 'dangerRed050'],
    neutral: ['primaryBlue900', 'primaryBlue050'],
    success: ['demeterGreen900', 'demeterGreen100'],
    warning: ['notificationOrange600', 'notificationOrange050'],
  },
  low: {
    error: ['dangerRed050', 'dangerRed600'],
    neutral: ['primaryBlue050', 'primaryBlue900'],
    success: ['demeterGreen100', 'demeterGreen900'],
    warning: ['notificationOrange050', 'notificationOrange600'],
  },
};

/** Milliseconds in which a toast slides in or out. */
const slide = 100;
/** How far up a finger has to move to send a toast away. */
const dismissingSwipe = -25;

const easing = Easing.bezier(0.23, 1, 0.32, 1);

/** Draws the newest toast over the top of the screen. */
export function Toasts() {
  const { toasts, removeToast } = useToasts();
  // Undefined for an empty list, and then nothing is drawn. The `key` below gives each new toast a
  // fresh view, with its own animation and swipe.
  const toast = toasts.at(-1);
  return (
    toast && (
      <TopBar>
        <MaxWidth maxWidth={343}>
          <ToastView key={toast.id} {...toast} onClose={() => removeToast(toast.id)} />
        </MaxWidth>
      </TopBar>
    )
  );
}

/** 0 is out, 1 is in: opacity and place go together. */
const slideTo = (shown: Animated.Value, toValue: 0 | 1) =>
  Animated.timing(shown, { toValue, duration: slide, easing, useNativeDriver: nativeDriver });

function ToastView({ message, type, emphasis, timeout, onClose }: Toast & { onClose: () => void }) {
  const spoken = useSpokenTexts();
  const [background, colorName] = looks[emphasis][type];
  // The initialiser runs once, so the same value lasts through all renders of this toast.
  const [shown] = useState(() => new Animated.Value(0));
  const [pulled] = useState(() => new Animated.Value(0));
  // Both slides count towards the timeout: 5000 gives 100 in, 4800 of waiting and 100 out. A
  // timeout under 200 would make the wait negative, so it's held at 0 and the two slides still run
  // in full.
  const [show] = useState(() =>
    Animated.sequence([slideTo(shown, 1), Animated.delay(Math.max(timeout - 2 * slide, 0)), slideTo(shown, 0)]),
  );
  // Built once, so it keeps the `onClose` of the first render. That stays right because the `key`
  // ties this view to a single toast id.
  const [swipe] = useState(() => {
    // Lives in the closure instead of in state: the handlers see a change at once, and no render
    // is needed.
    let isLeaving = false;
    const comeBack = () => {
      // A toast already on its way out must not be pulled back when the finger lifts.
      if (!isLeaving) Animated.timing(pulled, { toValue: 0, duration: slide, useNativeDriver: nativeDriver }).start();
    };
    return PanResponder.create({
      // Moves of up to 2 are left alone, so a slightly unsteady press still reaches the close
      // button.
      onMoveShouldSetPanResponder: (_event, { dy }) => Math.abs(dy) > 2,
      onPanResponderMove: (_event, { dy }) => {
        // Further moves of the same swipe would otherwise schedule `onClose` again.
        if (isLeaving) return;
        // Only upwards: a `dy` of 30 gives 0, one of -10 gives -10.
        pulled.setValue(Math.min(dy, 0));
        // At -24 the toast still stays; at -25 it leaves.
        if (dy > dismissingSwipe) return;
        isLeaving = true;
        // Otherwise the sequence would go on and later start its own slide on the same value.
        show.stop();
        slideTo(shown, 0).start();
        // Waits for the slide to end, since removing the toast at once would cut it off.
        setTimeout(onClose, slide);
      },
      onPanResponderRelease: comeBack,
      onPanResponderTerminate: comeBack,
    });
  });
  useEffect(() => {
    show.start();
    return () => show.stop();
  }, [show]);
  // With `shown` at 0.5 and `pulled` at -10 the toast stands at -50 - 10 = -60.
  const place = Animated.add(pulled, shown.interpolate({ inputRange: [0, 1], outputRange: [-100, 0] }));
  return (
    <Animated.View {...swipe.panHandlers} style={{ opacity: shown, transform: [{ translateY: place }] }}>
      <SafeArea edges={['top']}>
        <Flex pt={16} mdPt={32}>
          <Flex role="alert" aria-live="polite" direction="row" background={background} borderRadius={8} p={16}>
            <Text kind="bodyS" colorName={colorName} style={styles.message}>
              {message}
            </Text>
            <Pressable label={spoken.close} onPress={onClose} hitSlop={16} style={styles.close}>
              <Cancel16 colorName={colorName} />
            </Pressable>
          </Flex>
        </Flex>
      </SafeArea>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  message: { flex: 1, paddingRight: 16 },
  close: { alignSelf: 'flex-start', paddingTop: 3 },
});
