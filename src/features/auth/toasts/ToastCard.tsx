/*
 * Draws one toast as a white row with a coloured sign before the text. The toast's type picks a
 * pair from a table: the palette colour that fills the sign, and the path that is stroked over it
 * in white. The card has no state and no timer, so whoever renders it decides how long it stays.
 */
import { StyleSheet } from 'react-native';
import type { Toast } from '@/design/ui-toolkit/ToastsProvider';
import { elevations } from '@/design/ui-toolkit/tokens';
import { View } from '@/design/ui-toolkit/View';
import { Path, Svg } from '@/design/ui-toolkit/vector';
import { BodyText } from '../look/AuthText';
import { type AuthColorName, authPalette } from '../look/authPalette';

/**
 * Drawn in a 32 by 32 box: a bar from y 6.5 to 17.5, then a stroke of half a unit that the round
 * caps turn into the dot.
 */
const exclamationMark = 'M16 6.5v11M16 24.5v.5';
const letterI = 'M16 14v11M16 7v.5';
const checkMark = 'M7.5 16.5l6 6 11-13';

/**
 * The record needs an entry for each toast type, so a new type doesn't compile until it has one.
 */
const looks: Readonly<Record<Toast['type'], readonly [AuthColorName, drawing: string]>> = {
  alert: ['red900', exclamationMark],
  info: ['lightBlue900', letterI],
  success: ['green900', checkMark],
  warning: ['yellow900', exclamationMark],
};

/** A message with the sign of its kind beside it. */
export const ToastCard = ({ message, type }: Pick<Toast, 'message' | 'type'>) => {
  const [colorName, drawing] = looks[type];
  return (
    <View role="alert" accessibilityLiveRegion="polite" style={styles.card}>
      <View style={[styles.sign, { backgroundColor: authPalette[colorName] }]}>
        <Svg width={32} height={32} viewBox="0 0 32 32" fill="none">
          <Path d={drawing} stroke={authPalette.white} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
        </Svg>
      </View>
      <View style={styles.message}>
        <BodyText>{message}</BodyText>
      </View>
    </View>
  );
};

/**
 * The sign repeats the card's radius of 4 because the card doesn't clip its children. `flexShrink`
 * lets a long message wrap inside the row.
 */
const styles = StyleSheet.create({
  card: {
    ...elevations.elevation1,
    backgroundColor: authPalette.white,
    borderRadius: 4,
    flexDirection: 'row',
    margin: 8,
    maxHeight: 120,
    minHeight: 60,
  },
  sign: {
    alignItems: 'center',
    borderBottomLeftRadius: 4,
    borderTopLeftRadius: 4,
    justifyContent: 'center',
    paddingHorizontal: 8,
  },
  message: { flexShrink: 1, justifyContent: 'center', padding: 12 },
});
