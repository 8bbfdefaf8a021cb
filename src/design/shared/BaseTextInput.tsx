import type { ComponentProps, Ref } from 'react';
import { TextInput as PlatformTextInput, type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { afterPress, growingInput, keepsPresses, unframedInput } from './platformStyles';
import type { Skinned } from './skin';
import { fontFamilies, typographyFlavours } from './typography';

type PlatformProps = ComponentProps<typeof PlatformTextInput>;

/** What a field's reference holds. */
export type TextInputHandle = { focus: () => void; blur: () => void };

const keyboards = {
  text: 'default',
  email: 'email-address',
  number: 'numeric',
  password: 'default',
  tel: 'phone-pad',
} as const;

/** What the device may fill in by itself. */
const autofillHints = {
  off: 'off',
  email: 'email',
  tel: 'tel',
  newPassword: 'new-password',
  oneTimeCode: 'one-time-code',
  firstName: 'given-name',
  lastName: 'family-name',
  organization: 'organization',
} as const;

export type BaseTextInputProps<ColorName extends string> = Pick<
  PlatformProps,
  'autoCapitalize' | 'autoFocus' | 'maxLength' | 'placeholder' | 'returnKeyType' | 'testID'
> & {
  value?: string;
  defaultValue?: string;
  onChange?: (text: string) => void;
  onFocus?: () => void;
  onBlur?: () => void;
  onKeyDown?: PlatformProps['onKeyPress'];
  onSubmitEditing?: (text: string) => void;
  type?: keyof typeof keyboards;
  autoComplete?: keyof typeof autofillHints;
  disabled?: boolean;
  placeholderTextColor?: ColorName;
  colorName?: ColorName;
  textAlign?: 'left' | 'center' | 'right';
  /** Says what to write here, where no text does. */
  label?: string;
  id?: string;
  name?: string;
  style?: StyleProp<TextStyle>;
  ref?: Ref<TextInputHandle>;
};

type Lines = { multiline?: boolean };

/** A field without a frame of its own. */
export function BaseTextInput<ColorName extends string>({
  skin: { colors, roles },
  multiline = false,
  onBlur,
  onChange,
  onKeyDown,
  onSubmitEditing,
  type = 'text',
  autoComplete = 'off',
  autoCapitalize = type === 'text' ? undefined : 'none',
  disabled = false,
  maxLength = 524288,
  placeholder = '',
  placeholderTextColor = roles.faint,
  colorName = roles.text,
  returnKeyType = 'done',
  textAlign = 'left',
  label,
  name,
  id = name,
  style,
  ref,
  ...props
}: BaseTextInputProps<ColorName> & Lines & Skinned<ColorName>) {
  return (
    <PlatformTextInput
      {...keepsPresses}
      {...props}
      ref={ref as PlatformProps['ref']}
      id={id}
      aria-label={label}
      multiline={multiline}
      autoCapitalize={autoCapitalize}
      autoComplete={autofillHints[autoComplete]}
      // What is written without capitals is an address, a name or a password that shows.
      autoCorrect={type === 'text' && autoCapitalize !== 'none'}
      // In several lines the key breaks the line, for which the platform wants to be told nothing.
      blurOnSubmit={multiline ? undefined : returnKeyType !== 'next'}
      editable={!disabled}
      keyboardType={keyboards[type]}
      maxLength={maxLength}
      onBlur={onBlur && afterPress(onBlur)}
      onChangeText={onChange}
      onKeyPress={onKeyDown}
      onSubmitEditing={({ nativeEvent }) => onSubmitEditing?.(nativeEvent.text)}
      placeholder={placeholder}
      placeholderTextColor={colors[placeholderTextColor]}
      returnKeyType={multiline ? undefined : returnKeyType}
      secureTextEntry={type === 'password'}
      textAlign={textAlign}
      textAlignVertical={multiline ? 'top' : undefined}
      style={[styles.input, multiline && styles.lines, { color: colors[colorName], textAlign }, style]}
    />
  );
}

/** One line high at first; it grows with its text. */
export function BaseMultiLineTextInput<ColorName extends string>(
  props: BaseTextInputProps<ColorName> & Skinned<ColorName>,
) {
  return <BaseTextInput {...props} multiline />;
}

// Made by the style sheet, so that in a browser too the insets of a caller win over those here.
const styles = StyleSheet.create({
  input: {
    ...unframedInput,
    padding: 0,
    fontFamily: fontFamilies[400],
    fontSize: typographyFlavours.bodyM.size,
  },
  lines: { ...growingInput, lineHeight: typographyFlavours.bodyM.lineHeight },
});
