/*
 * Draws pressable text in the link colour, with an optional icon before or after it. The outer
 * platform text carries the role and the press, while the inner one carries the typography, so the
 * `kind` props go only to the latter.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, Text as PlatformText, StyleSheet, View } from 'react-native';
import type { IconRenderer } from './icons/createIcons';
import { pressedByEnter } from './platformStyles';
import type { Skinned } from './skin';
import { Text, type TextProps } from './Text';

export type LinkProps<ColorName extends string> = Pick<TextProps<ColorName>, 'kind' | 'mdKind' | 'lgKind'> & {
  children: ReactNode;
  /** Without it a press does nothing. */
  onPress?: (event: GestureResponderEvent) => void;
  /**
   * Both can be set, and the same icon then stands on either side.
   */
  prependIcon?: boolean;
  appendIcon?: boolean;
  icon?: IconRenderer<ColorName>;
};

/** A text to press, on its own or within a sentence. It has no address: what happens is the caller's. */
export function Link<ColorName extends string>({
  skin,
  children,
  onPress,
  prependIcon = false,
  appendIcon = false,
  icon: Icon = skin.icons.ArrowRight16,
  ...kinds
}: LinkProps<ColorName> & Skinned<ColorName>) {
  const colorName = skin.roles.link;
  const text = (
    <Text skin={skin} colorName={colorName} {...kinds}>
      {children}
    </Text>
  );
  // Name and value of the colour are both passed, as a renderer may draw from either.
  const icon = <Icon color={skin.colors[colorName]} colorName={colorName} size={16} />;
  // Only with an icon is there a row, which centres the two on each other. Plain text stays text
  // within text, so it can flow and wrap with the sentence around it. The Enter key props are
  // added only when there is something to press.
  return (
    <PlatformText {...(onPress && pressedByEnter)} role="link" onPress={onPress}>
      {prependIcon || appendIcon ? (
        <View style={styles.row}>
          {prependIcon && <View style={styles.before}>{icon}</View>}
          {text}
          {appendIcon && <View style={styles.after}>{icon}</View>}
        </View>
      ) : (
        text
      )}
    </PlatformText>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  before: { paddingRight: 4 },
  after: { paddingLeft: 4 },
});
