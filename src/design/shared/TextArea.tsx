/*
 * Draws a field of several lines by putting a bare input into the same frame that `TextInput`
 * uses, with messages beneath. Focus, error and being disabled are worked out once here and then
 * colour the frame, the text and the placeholder.
 */
import { View } from 'react-native';
import { BaseMultiLineTextInput, type BaseTextInputProps } from './BaseTextInput';
import { FieldMessages } from './FieldMessages';
import type { Skinned } from './skin';
import { frameLookOf } from './TextInput';
import { useFocus } from './useFocus';

export type TextAreaProps<ColorName extends string> = Pick<
  BaseTextInputProps<ColorName>,
  'value' | 'onChange' | 'onFocus' | 'onBlur' | 'placeholder' | 'disabled' | 'id' | 'name' | 'label' | 'testID'
> & {
  /**
   * 120 and `'120px'` mean the same: the value is made a string and its leading number is read.
   */
  minHeight?: number | `${number}px`;
  invalid?: boolean;
  errorMessage?: string;
  helperText?: string;
  /** Marks the placeholder. */
  required?: boolean;
};

type Tint<ColorName extends string> = { tint?: readonly [background: ColorName, border: ColorName] };

/** A frame for a text of several lines, which grows with it. */
export function TextArea<ColorName extends string>({
  skin,
  minHeight = 0,
  disabled = false,
  invalid = false,
  errorMessage,
  helperText,
  required = false,
  placeholder = '',
  tint,
  onFocus,
  onBlur,
  ...input
}: TextAreaProps<ColorName> & Tint<ColorName> & Skinned<ColorName>) {
  const { colors, roles } = skin;
  const { focused, listeners } = useFocus({ disabled, onFocus, onBlur });
  // A disabled field shows no error, neither in its frame nor as a message, even while `invalid`
  // is set.
  const isError = invalid && !disabled;
  // Laid over the frame's look, so it replaces background and border colour, also during focus.
  // The border still grows wider then, as its width isn't touched. Error and disabled colours go
  // before the tint.
  const tinted = tint && !isError && !disabled && { backgroundColor: colors[tint[0]], borderColor: colors[tint[1]] };
  return (
    <View>
      <View
        style={[
          frameLookOf(skin, { disabled, focused, isError }),
          tinted,
          { borderRadius: 8, minHeight: Number.parseFloat(String(minHeight)) },
        ]}
      >
        <BaseMultiLineTextInput
          {...input}
          {...listeners}
          skin={skin}
          disabled={disabled}
          placeholder={required ? `${placeholder} *` : placeholder}
          colorName={disabled ? roles.faint : roles.text}
          placeholderTextColor={isError ? roles.dangerFaint : roles.faint}
          style={{ flexGrow: 1, padding: 16 }}
        />
      </View>
      <FieldMessages skin={skin} error={isError ? errorMessage : undefined} helper={helperText} />
    </View>
  );
}
