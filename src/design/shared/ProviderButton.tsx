/*
 * Draws a login button whose mark, label and colours come from the caller, while size, state and
 * pressing are settled here. Being disabled or loading blocks the press. Loading also puts dots in
 * place of mark and label, but the label is still handed to `Pressable`, so the button keeps its
 * spoken name.
 */
import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, type ViewStyle } from 'react-native';
import { type ButtonSize, buttonSizes } from './BaseButton';
import { DotLoader } from './DotLoader';
import { Pressable, type PressableProps } from './Pressable';
import type { Skinned } from './skin';
import { Text } from './Text';

export type ProviderButtonProps = {
  disabled?: boolean;
  loading?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  ref?: PressableProps['ref'];
  size?: ButtonSize;
};

type Look<ColorName extends string> = {
  label: string;
  mark: ReactNode;
  textColor: ColorName;
  /** Colours and border. The button is idle unless it is pressed, disabled or at work. */
  getFrame: (isIdle: boolean) => ViewStyle;
};

/** Starts a login with a provider. */
export function ProviderButton<ColorName extends string>({
  skin,
  label,
  mark,
  textColor,
  getFrame,
  disabled = false,
  loading = false,
  onPress,
  ref,
  size = 'medium',
}: ProviderButtonProps & Look<ColorName> & Skinned<ColorName>) {
  // The height is used as a minimum, so a label that wraps makes the button taller.
  const { height, inset, text } = buttonSizes[size];
  // Decides both whether a press counts and which look is asked for: `getFrame` gets true just
  // while the button is open and not held down.
  const isOpen = !disabled && !loading;
  return (
    <Pressable
      ref={ref}
      label={label}
      aria-busy={loading}
      disabled={!isOpen}
      onPress={onPress}
      style={({ pressed }) => [
        styles.frame,
        { minHeight: height, paddingHorizontal: inset },
        getFrame(isOpen && !pressed),
      ]}
    >
      {loading ? (
        <DotLoader skin={skin} colorName={textColor} size={6} silent />
      ) : (
        <>
          {mark}
          <Text skin={skin} colorName={textColor} kind={text} style={styles.label}>
            {label}
          </Text>
        </>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minWidth: 160, borderRadius: 8 },
  label: { flexShrink: 1, marginLeft: 8 },
});
