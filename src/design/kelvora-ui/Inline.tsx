/*
 * Shows a title and a subtitle on a coloured box, with a small button below them when an action is
 * given. Kind and emphasis select one row of four colours, which dresses the box, both texts and
 * the button together.
 */
import { StyleSheet, View } from 'react-native';
import { ChameleonButton } from './ChameleonButton';
import { Text } from './Text';
import { colors, type KelvoraColorName } from './tokens';

/**
 * The order matters, because the rows are taken apart by position in Inline.
 */
type Look = readonly [
  background: KelvoraColorName,
  text: KelvoraColorName,
  action: KelvoraColorName,
  actionText: KelvoraColorName,
];

/**
 * In each kind, 'high' and 'low' swap ground and text. The button stands out from either: on
 * 'high' it is white with text in the ground's colour, on 'low' it takes the text's colour with
 * white on it. So 'error' and 'low' give dangerRed600 on dangerRed050, and a dangerRed600 button
 * with white text.
 */
const looks = {
  error: {
    high: ['dangerRed600', 'dangerRed050', 'white900', 'dangerRed600'],
    low: ['dangerRed050', 'dangerRed600', 'dangerRed600', 'white900'],
  },
  neutral: {
    high: ['primaryBlue900', 'primaryBlue050', 'white900', 'primaryBlue900'],
    low: ['primaryBlue050', 'primaryBlue900', 'primaryBlue900', 'white900'],
  },
  success: {
    high: ['demeterGreen900', 'demeterGreen100', 'white900', 'demeterGreen900'],
    low: ['demeterGreen100', 'demeterGreen900', 'demeterGreen900', 'white900'],
  },
  warning: {
    high: ['notificationOrange600', 'notificationOrange050', 'white900', 'notificationOrange600'],
    low: ['notificationOrange050', 'notificationOrange600', 'notificationOrange600', 'white900'],
  },
} as const satisfies Readonly<Record<string, Readonly<Record<'high' | 'low', Look>>>>;

export type InlineProps = {
  /**
   * Kinds come from the table's keys, so a new row there is enough to add one.
   */
  kind: keyof typeof looks;
  emphasis: 'high' | 'low';
  title: string;
  subtitle: string;
  /**
   * Without an action neither the button nor the padding above it is rendered. Loading is passed
   * on to the button as it is.
   */
  action?: { title: string; onPress: () => void; loading?: boolean };
};

/** A notice among the content, with something to do about it if there is. */
export function Inline({ kind, emphasis, title, subtitle, action }: InlineProps) {
  // Kind is looked up first and emphasis second, the reverse of the table in GenericBadge.
  const [background, colorName, actionBackground, actionColorName] = looks[kind][emphasis];
  return (
    <View style={[styles.box, { backgroundColor: colors[background] }]}>
      <Text kind="bodyMMedium" colorName={colorName} style={styles.title}>
        {title}
      </Text>
      <Text kind="bodyS" colorName={colorName}>
        {subtitle}
      </Text>
      {action && (
        <View style={styles.action}>
          <ChameleonButton
            background={actionBackground}
            textColor={actionColorName}
            shape="squared"
            size="extra-small"
            loading={action.loading}
            onPress={action.onPress}
          >
            {action.title}
          </ChameleonButton>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderRadius: 8, padding: 16 },
  title: { paddingBottom: 4 },
  action: { paddingTop: 8, alignItems: 'flex-start' },
});
