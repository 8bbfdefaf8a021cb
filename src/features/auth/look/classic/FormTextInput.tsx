/*
 * Binds a text input to one field of the surrounding form and dresses it in the classic look. The
 * form owns the value: each change goes to it through useController and comes back as `value`, and
 * the same hook says whether the field is invalid. The caller's rules are registered along with
 * the field, but their messages are left to other components.
 */
import type { ComponentProps } from 'react';
import { type RegisterOptions, useController } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { fontFamily, unframedInput } from '@/design/shared/platformStyles';
import { UnstyledTextInput } from '@/design/ui-toolkit/UnstyledTextInput';
import { authPalette } from '../authPalette';

/** What the device may fill in by itself. */
const autofillHints = {
  billTo: 'name',
  creditCardCVC: 'cc-csc',
  creditCardExpiryDate: 'cc-exp',
  creditCardNumber: 'cc-number',
  currentPassword: 'password',
  email: 'email',
  firstName: 'name',
  lastName: 'name',
  off: 'off',
  streetAddress: 'street-address',
  tel: 'tel',
} as const satisfies Readonly<Record<string, ComponentProps<typeof UnstyledTextInput>['autoComplete']>>;

const sizes = {
  large: { fontSize: 16, height: 50, paddingHorizontal: 16, paddingVertical: 4 },
  medium: { fontSize: 14, height: 36, paddingHorizontal: 12, paddingVertical: 2 },
} as const;

type Props = {
  /**
   * A key of the table above, not the platform's own word: both `firstName` and `lastName` come
   * out as "name".
   */
  autoComplete?: keyof typeof autofillHints;
  defaultValue?: string;
  /**
   * Stops the typing but isn't passed to the form, so the value stays there and the rules still
   * apply.
   */
  disabled?: boolean;
  /** What a screen reader calls the field. */
  label: string;
  name: string;
  placeholder?: string;
  rules?: Pick<RegisterOptions, 'pattern' | 'required' | 'validate'>;
  size?: keyof typeof sizes;
  /**
   * "number" only brings up the numeric keyboard; the value stays a string and isn't checked for
   * digits.
   */
  type?: 'number' | 'password' | 'text';
};

/** A field of the form around it, in the classic look. */
export const FormTextInput = ({
  autoComplete = 'off',
  defaultValue = '',
  disabled = false,
  label,
  name,
  placeholder,
  rules,
  size = 'medium',
  type = 'text',
}: Props) => {
  // Without a `control` the hook takes the form from context and fails outside of one. The empty
  // default keeps the input controlled where no other value is given.
  const { field, fieldState } = useController({ defaultValue, name, rules });
  return (
    <UnstyledTextInput
      ref={field.ref}
      aria-label={label}
      autoComplete={autofillHints[autoComplete]}
      editable={!disabled}
      keyboardType={type === 'number' ? 'numeric' : 'default'}
      onBlur={field.onBlur}
      onChangeText={field.onChange}
      placeholder={placeholder}
      placeholderTextColor={authPalette.blue600}
      secureTextEntry={type === 'password'}
      value={field.value}
      style={[styles.field, sizes[size], disabled && styles.disabled, fieldState.invalid && styles.invalid]}
    />
  );
};

/**
 * Later entries of the style list win. `disabled` changes the background, `invalid` the border and
 * the text, so a field can show both states at once.
 */
const styles = StyleSheet.create({
  field: {
    ...unframedInput,
    backgroundColor: authPalette.white,
    borderColor: authPalette.blue100,
    borderRadius: 4,
    borderWidth: 1,
    color: authPalette.blue900,
    fontFamily: fontFamily('lato-regular'),
  },
  disabled: { backgroundColor: authPalette.transparent },
  invalid: { borderColor: authPalette.red900, color: authPalette.red900 },
});
