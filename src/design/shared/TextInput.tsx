import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseTextInput, type BaseTextInputProps } from './BaseTextInput';
import { ClearButton, Spinner, SuccessMark } from './FieldMarks';
import { FieldMessages } from './FieldMessages';
import type { IconRenderer } from './icons/createIcons';
import { Pressable } from './Pressable';
import { keepsFocus, lightShadow } from './platformStyles';
import type { Skin, Skinned } from './skin';
import { type SpokenText, useSpokenTexts } from './spokenTexts';
import { Text } from './Text';
import { typographyFlavours } from './typography';

type FieldState = 'disabled' | 'loading' | 'error' | 'success' | 'default';

/** An icon of the kit, or a function that draws one. */
type FieldIcon<ColorName extends string> = IconRenderer<ColorName> & { spoken?: SpokenText };

type States = { disabled?: boolean; loading?: boolean; invalid?: boolean; showSuccessWhenValid?: boolean };

export type TextInputProps<ColorName extends string> = Omit<
  BaseTextInputProps<ColorName>,
  'placeholderTextColor' | 'colorName' | 'style'
> &
  States & {
    /** The large form, with its label inside. */
    attractive?: boolean;
    size?: 'medium' | 'small';
    errorMessage?: string;
    helperText?: string;
    /** Short texts that are attached to the sides. */
    addonLeft?: string;
    addonRight?: string;
    IconLeft?: FieldIcon<ColorName>;
    IconRight?: FieldIcon<ColorName>;
    onIconRightPress?: () => void;
    /** For an icon that doesn't say by itself what pressing it does. */
    iconRightLabel?: string;
    interactiveIconRightFill?: ColorName;
    showClearIcon?: boolean;
    /** Draws something right under the field, over what follows. */
    renderExtension?: (field: { focused: boolean; state: FieldState }) => ReactNode;
  };

export const fieldStateOf = ({ disabled, loading, invalid, showSuccessWhenValid }: States): FieldState => {
  if (disabled) return 'disabled';
  if (loading) return 'loading';
  if (invalid) return 'error';
  return showSuccessWhenValid ? 'success' : 'default';
};

const heights = { medium: 56, small: 40 } as const;

/** A field of one line with its label, its state and its messages. */
export function TextInput<ColorName extends string>({
  skin,
  label,
  attractive = false,
  size = 'medium',
  disabled = false,
  loading = false,
  invalid = false,
  showSuccessWhenValid = false,
  errorMessage,
  helperText,
  addonLeft,
  addonRight,
  IconLeft,
  IconRight,
  onIconRightPress,
  iconRightLabel,
  interactiveIconRightFill = skin.roles.accent,
  showClearIcon = false,
  renderExtension,
  onFocus,
  onBlur,
  ...input
}: TextInputProps<ColorName> & Skinned<ColorName>) {
  const { colors, roles } = skin;
  const state = fieldStateOf({ disabled, loading, invalid, showSuccessWhenValid });
  const [focused, setFocused] = useState(false);
  if (focused && disabled) setFocused(false);
  const isError = state === 'error';
  const extension = renderExtension?.({ focused, state });
  const iconColorName = disabled ? roles.faint : roles.secondaryText;
  const right = rightElementOf();

  function rightElementOf(): ReactNode {
    if (loading && !disabled) return <Spinner skin={skin} />;
    if (input.value && showClearIcon && focused) return <ClearButton skin={skin} onClear={() => input.onChange?.('')} />;
    if (input.value && state === 'success') return <SuccessMark skin={skin} />;
    if (!IconRight) return null;
    return onIconRightPress && !disabled ? (
      <PressableIcon
        skin={skin}
        Icon={IconRight}
        label={iconRightLabel}
        colorName={interactiveIconRightFill}
        onPress={onIconRightPress}
      />
    ) : (
      <IconRight color={colors[iconColorName]} colorName={iconColorName} size={24} />
    );
  }

  return (
    <View style={extension ? styles.above : undefined}>
      {label && !attractive && (
        <Text skin={skin} kind="bodyMMedium" style={styles.label}>
          {label}
        </Text>
      )}
      <View style={styles.row}>
        {addonLeft && (
          <Addon skin={skin} side="Left" colorName={roles.secondaryText}>
            {addonLeft}
          </Addon>
        )}
        <View style={[styles.field, extension ? styles.above : undefined]}>
          <View
            style={[
              styles.frame,
              frameLookOf(skin, { attractive, disabled, focused, isError }),
              { height: attractive ? 78 : heights[size] },
              addonLeft ? styles.straightLeft : undefined,
              addonRight ? styles.straightRight : undefined,
            ]}
          >
            {IconLeft && (
              <View style={styles.iconLeft}>
                <IconLeft color={colors[iconColorName]} colorName={iconColorName} size={24} />
              </View>
            )}
            <View style={styles.input}>
              {attractive && label && (
                <Text
                  skin={skin}
                  kind="bodyS"
                  colorName={isError ? roles.danger : roles.secondaryText}
                  style={styles.labelInside}
                >
                  {label}
                </Text>
              )}
              <BaseTextInput
                {...input}
                skin={skin}
                label={label}
                disabled={disabled}
                colorName={disabled ? roles.faint : roles.text}
                placeholderTextColor={isError ? roles.dangerFaint : roles.faint}
                onFocus={() => {
                  setFocused(true);
                  onFocus?.();
                }}
                onBlur={() => {
                  setFocused(false);
                  onBlur?.();
                }}
                style={[styles.text, attractive && styles.attractiveText]}
              />
            </View>
            {right && <View style={styles.right}>{right}</View>}
          </View>
          {extension && <View style={styles.above}>{extension}</View>}
        </View>
        {addonRight && (
          <Addon skin={skin} side="Right" colorName={roles.text}>
            {addonRight}
          </Addon>
        )}
      </View>
      <FieldMessages skin={skin} error={isError ? errorMessage : undefined} helper={helperText} />
    </View>
  );
}

type FrameState = { attractive?: boolean; disabled: boolean; focused: boolean; isError: boolean };

/** The border of a focused field is wider. At rest the difference is left free, so that nothing within moves. */
export const frameLookOf = <ColorName extends string>(
  { colors, roles }: Skin<ColorName>,
  { attractive = false, disabled, focused, isError }: FrameState,
) => {
  const resting = attractive ? roles.rule : roles.faint;
  return {
    backgroundColor: colors[disabled ? roles.panel : roles.surface],
    borderColor: colors[isError ? roles.danger : focused ? roles.emphasis : resting],
    borderWidth: focused ? 2 : 1,
    padding: focused ? 0 : 1,
    ...(attractive && lightShadow(colors[roles.secondaryText])),
  };
};

type PressableIconProps<ColorName extends string> = {
  Icon: FieldIcon<ColorName>;
  label?: string;
  colorName: ColorName;
  onPress: () => void;
};

function PressableIcon<ColorName extends string>({
  skin,
  Icon,
  label,
  colorName,
  onPress,
}: PressableIconProps<ColorName> & Skinned<ColorName>) {
  const spoken = useSpokenTexts();
  return (
    <Pressable
      {...keepsFocus}
      label={label ?? (Icon.spoken ? spoken[Icon.spoken] : '')}
      onPressIn={onPress}
      hitSlop={12}
    >
      <Icon color={skin.colors[colorName]} colorName={colorName} size={24} />
    </Pressable>
  );
}

type AddonProps<ColorName extends string> = { side: 'Left' | 'Right'; colorName: ColorName; children: string };

function Addon<ColorName extends string>({
  skin,
  side,
  colorName,
  children,
}: AddonProps<ColorName> & Skinned<ColorName>) {
  const { colors, roles } = skin;
  return (
    <View
      style={[
        styles.addon,
        { backgroundColor: colors[roles.surface], borderColor: colors[roles.faint] },
        side === 'Left' ? styles.addonLeft : styles.addonRight,
      ]}
    >
      <Text skin={skin} kind="bodyMMedium" colorName={colorName}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  above: { zIndex: 1 },
  label: { paddingBottom: 4 },
  row: { flexDirection: 'row' },
  field: { flex: 1 },
  frame: { flexDirection: 'row', alignItems: 'center', borderRadius: 8 },
  straightLeft: { borderTopLeftRadius: 0, borderBottomLeftRadius: 0 },
  straightRight: { borderTopRightRadius: 0, borderBottomRightRadius: 0 },
  iconLeft: { paddingLeft: 15, paddingVertical: 8 },
  input: { flex: 1, alignSelf: 'stretch' },
  labelInside: { paddingTop: 12, paddingHorizontal: 16 },
  // The input fills the frame, so that a touch anywhere in it leads to the text.
  text: { flex: 1, width: '100%', paddingHorizontal: 16 },
  attractiveText: { fontSize: typographyFlavours.headingXS.size, paddingBottom: 16 },
  right: { paddingRight: 15, paddingVertical: 8 },
  addon: {
    minWidth: 60,
    paddingHorizontal: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
  },
  addonLeft: { borderLeftWidth: 1, borderTopLeftRadius: 8, borderBottomLeftRadius: 8 },
  addonRight: { borderRightWidth: 1, borderTopRightRadius: 8, borderBottomRightRadius: 8 },
});
