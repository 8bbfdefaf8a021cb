/*
 * Draws a button from a set of colour names, of which a caller gives just those it needs. `lookOf`
 * turns the state into background, border and opacity, and `BaseButton` resolves the names through
 * the skin inside the style callback, where the press is known. A loading button lays dots over
 * its invisible text, drops its icons and takes no press. Without children it becomes an icon
 * button, named by its label.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { DotLoader } from './DotLoader';
import type { IconRenderer } from './icons/createIcons';
import { Pressable, type PressableProps } from './Pressable';
import type { Skinned } from './skin';
import { Text } from './Text';

/** Colours by state. What isn't given follows from another: a border from its background, a state from rest. */
export type ButtonColors<ColorName extends string> = {
  background?: ColorName;
  borderColor?: ColorName;
  textColor?: ColorName;
  disabledBackground?: ColorName;
  disabledBorderColor?: ColorName;
  disabledTextColor?: ColorName;
  hoverBackground?: ColorName;
  hoverBorderColor?: ColorName;
  loadingBackground?: ColorName;
  loadingBorderColor?: ColorName;
};

/**
 * `height` is the least height, and also the width of a button without text, which makes it
 * square; `inset` is the padding at the sides of a text.
 */
export const buttonSizes = {
  large: { height: 56, inset: 32, text: 'bodyMMedium' },
  medium: { height: 48, inset: 24, text: 'bodyMMedium' },
  small: { height: 40, inset: 16, text: 'bodyMMedium' },
  'extra-small': { height: 36, inset: 16, text: 'bodySMedium' },
} as const;

/**
 * 28 is half the largest height, 56, so `rounded` gives fully round ends at each size while the
 * button keeps its least height.
 */
const radii = { rounded: 28, squared: 8 } as const;

export type ButtonSize = keyof typeof buttonSizes;
export type ButtonShape = keyof typeof radii;

/** A button without a text has to say what it does in another way. */
export type ButtonText = { children: ReactNode; label?: string } | { children?: undefined; label: string };

export type BaseButtonProps<ColorName extends string> = ButtonColors<ColorName> &
  ButtonText & {
    /**
     * Applies to the whole button, text and icons too, since it is set on the frame. Left out, it
     * is 1.
     */
    disabledBackgroundOpacity?: number;
    hoverBackgroundOpacity?: number;
    disabled?: boolean;
    loading?: boolean;
    onPress?: (event: GestureResponderEvent) => void;
    shape?: ButtonShape;
    size?: ButtonSize;
    iconLeft?: IconRenderer<ColorName>;
    iconRight?: IconRenderer<ColorName>;
    /** Has no effect on a phone. */
    type?: 'button' | 'submit' | 'reset';
    testId?: string;
    ref?: PressableProps['ref'];
  };

type State = { disabled: boolean; loading: boolean; pressed: boolean };

type Look<ColorName extends string> = { background: ColorName; border: ColorName; opacity: number };

/** A loading button keeps its full look even when it is disabled too. */
export const lookOf = <ColorName extends string>(
  colors: ButtonColors<ColorName> & { background: ColorName },
  opacities: { disabled?: number; pressed?: number },
  { disabled, loading, pressed }: State,
): Look<ColorName> => {
  const { background } = colors;
  // A border left out follows the background of its own state, not the border at rest: pressed
  // with `borderColor` grey and `hoverBackground` pale, the border is pale. An undefined opacity
  // becomes 1 through the parameter's default.
  const look = (own: ColorName | undefined, border: ColorName | undefined, opacity = 1) => ({
    background: own ?? background,
    border: border ?? own ?? background,
    opacity,
  });
  // The order of the checks ranks the states: loading, then disabled, then pressed.
  if (loading) return look(colors.loadingBackground, colors.loadingBorderColor);
  if (disabled) return look(colors.disabledBackground, colors.disabledBorderColor, opacities.disabled);
  if (pressed) return look(colors.hoverBackground, colors.hoverBorderColor, opacities.pressed);
  return look(undefined, colors.borderColor);
};

/** The one button of both kits. Their kinds of button are sets of colours for it. */
export function BaseButton<ColorName extends string>({
  skin,
  children,
  label,
  disabled = false,
  loading = false,
  onPress,
  shape = 'rounded',
  size = 'medium',
  iconLeft: IconLeft,
  iconRight: IconRight,
  disabledBackgroundOpacity,
  hoverBackgroundOpacity,
  type: _type,
  testId,
  ref,
  ...colors
}: BaseButtonProps<ColorName> & Skinned<ColorName>) {
  const { height, inset, text } = buttonSizes[size];
  // Just undefined counts as no text; null or an empty string still gets the side padding and the
  // least width of 96.
  const isIconOnly = children === undefined;
  // `disabledTextColor` falls back on the `textColor` resolved just before it, so their order
  // matters. `colors` holds whatever props the parameter list doesn't name, so a new prop that is
  // no colour has to be named there.
  const { background = skin.roles.transparent, textColor = skin.roles.text, disabledTextColor = textColor } = colors;
  const colorName = disabled ? disabledTextColor : textColor;
  const icon = { colorName, color: skin.colors[colorName], size: 16 };
  const opacities = { disabled: disabledBackgroundOpacity, pressed: hoverBackgroundOpacity };
  return (
    <Pressable
      ref={ref}
      testID={testId}
      {...(label === undefined ? { labelledByText: true } : { label })}
      aria-busy={loading}
      disabled={disabled || loading}
      onPress={onPress}
      style={({ pressed }) => {
        // `background` comes after the spread to fill in the default, as `lookOf` needs a real
        // name to fall back on.
        const look = lookOf({ ...colors, background }, opacities, { disabled, loading, pressed });
        return [
          styles.frame,
          isIconOnly ? { width: height } : { minWidth: 96, paddingHorizontal: inset },
          {
            minHeight: height,
            borderRadius: radii[shape],
            backgroundColor: skin.colors[look.background],
            borderColor: skin.colors[look.border],
            opacity: look.opacity,
          },
        ];
      }}
    >
      {IconLeft && !loading && (
        <View style={!isIconOnly && styles.iconLeft}>
          <IconLeft {...icon} />
        </View>
      )}
      {!isIconOnly && (
        <Text
          skin={skin}
          kind={text}
          colorName={colorName}
          align="center"
          style={[styles.text, loading && styles.hidden]}
        >
          {children}
        </Text>
      )}
      {loading && (
        <View style={styles.loader}>
          <DotLoader skin={skin} colorName={colorName} size={6} silent />
        </View>
      )}
      {IconRight && !loading && (
        <View style={!isIconOnly && styles.iconRight}>
          <IconRight {...icon} />
        </View>
      )}
    </Pressable>
  );
}

/**
 * The frame keeps its border of 2 in each state, in the colour of the background where no other is
 * given, so a change of state doesn't shift the content.
 */
const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: 2 },
  // Two lines fit between the edges; with more, or larger ones, the button grows.
  text: { flexShrink: 1, marginVertical: -2 },
  hidden: { opacity: 0 },
  loader: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  iconLeft: { marginRight: 8 },
  iconRight: { marginLeft: 8 },
});
