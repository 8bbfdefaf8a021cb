/*
 * Shows a short text on a small rounded ground whose two colours come from one table. Emphasis
 * picks the half of the table and kind the pair within it, so 'low' with 'warning' gives
 * notificationOrange900 on notificationOrange050.
 */
import { Flex } from './Flex';
import { Text } from './Text';
import type { KelvoraColorName } from './tokens';

type Look = readonly [background: KelvoraColorName, text: KelvoraColorName];

/**
 * The props take their types from these keys. A kind has to be added to both halves, or the lookup
 * in GenericBadge no longer compiles.
 */
const looks = {
  high: {
    error: ['dangerRed600', 'white900'],
    info: ['primaryBlue300', 'white900'],
    neutral: ['grey600', 'white900'],
    warning: ['notificationOrange900', 'white900'],
  },
  low: {
    error: ['dangerRed050', 'dangerRed600'],
    info: ['primaryBlue050', 'primaryBlue600'],
    neutral: ['grey050', 'grey600'],
    warning: ['notificationOrange050', 'notificationOrange900'],
  },
} as const satisfies Readonly<Record<string, Readonly<Record<string, Look>>>>;

export type GenericBadgeProps = {
  kind: keyof (typeof looks)['high'];
  emphasis: keyof typeof looks;
  children: string;
};

export function GenericBadge({ kind, emphasis, children }: GenericBadgeProps) {
  const [background, colorName] = looks[emphasis][kind];
  return (
    // The row keeps the badge as wide as its text, wherever its surroundings place it.
    <Flex direction="row">
      <Flex background={background} borderRadius={4} px={8} py={4}>
        <Text kind="bodyXSMedium" colorName={colorName}>
          {children}
        </Text>
      </Flex>
    </Flex>
  );
}
