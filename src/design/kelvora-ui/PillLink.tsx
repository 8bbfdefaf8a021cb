/*
 * Draws a pill-shaped link, with an optional icon at the right, inside a link component supplied
 * by the host. The pill follows touches only to change its ground, while the path goes to the
 * host's Link, which does the navigating.
 */
import { type ComponentType, type PropsWithChildren, type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconComponent } from './icons';
import { Text } from './Text';
import { colors, type TypographyKind } from './tokens';

/** How the host leads to a path: something to press around its children. */
export type HostLink = ComponentType<{ to: string; rel?: string; target?: '_self' | '_blank'; children: ReactNode }>;

/**
 * The keys are the allowed kinds, and the values are names in the colour table. An idle
 * 'transparent' lets the ground behind show through.
 */
const backgrounds = {
  secondary: { idle: 'primaryBlue050', active: 'primaryBlue100' },
  tertiary: { idle: 'transparent', active: 'primaryBlue050' },
  'minimal-neutral': { idle: 'transparent', active: 'primaryBlue050' },
} as const;

type Props = PropsWithChildren<{
  Link: HostLink;
  to: string;
  kind: keyof typeof backgrounds;
  textKind?: TypographyKind;
  /**
   * Rendered in the same colour as the text.
   */
  IconRight?: IconComponent;
}>;

/** The link takes the press; the pill only shows that it is touched. */
export function PillLink({ Link, to, kind, textKind = 'bodySMedium', IconRight, children }: Props) {
  const [isActive, setActive] = useState(false);
  // Used for the cancelled touch as well as the ended one. When a scroll takes over the gesture no
  // end is reported, and the pill would otherwise stay in its active colour.
  const rest = () => setActive(false);
  return (
    <Link to={to}>
      <View
        onTouchStart={() => setActive(true)}
        onTouchEnd={rest}
        onTouchCancel={rest}
        style={[styles.pill, { backgroundColor: colors[backgrounds[kind][isActive ? 'active' : 'idle']] }]}
      >
        <Text kind={textKind} colorName="primaryBlue300">
          {children}
        </Text>
        {IconRight && <IconRight colorName="primaryBlue300" />}
      </View>
    </Link>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderRadius: 28,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
});
