/*
 * Draws a multiline input bound to a form's field by `useField`, which supplies the value, the
 * handlers and the state that colours the frame. The frame sets the height and the input fills it.
 * `TranslationHoC` wraps the field for export and is set to draw it in any case.
 */
import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { afterPress, fontFamily, growingInput, keepsPresses, unframedInput } from '@/design/shared/platformStyles';
import { useField } from '../../../forms/useField';
import { shouldErrorBeShown } from '../../../utils/fieldFeedback';
import { isString } from '../../../utils/text';
import { Column } from '../../layout/boxes';
import { colors } from '../../theme/colors';
import { radius, type Size } from '../../theme/sizes';
import { TranslationHoC } from '../../typography/TranslationHoC';
import { namedByLabel } from '../input/FieldLabel';
import type { TextInputElement } from '../input/InputView';
import { inputFontSizes } from '../input/inputFontSizes';

/**
 * Taken from the signature of `useField`, so that an option added there is accepted here too.
 */
type FieldOptions = NonNullable<Parameters<typeof useField>[1]>;
type PlatformProps = ComponentProps<typeof TextInput>;

type Props = FieldOptions &
  Pick<PlatformProps, 'onContentSizeChange' | 'style'> & {
    /** The height in pixels, unless the field grows. With "auto" it is as high as its text. */
    basis?: number | 'auto';
    /**
     * The field is also locked while its form is being submitted, whatever this says.
     */
    disabled?: boolean;
    grow?: number;
    /** Gets null when the input goes. */
    innerRef?: (input: TextInputElement | null, name: string) => void;
    inputFontSize?: Size;
    /**
     * Names the field within the form, ties the input to its label and is handed to `innerRef`, so
     * that one callback can serve several fields.
     */
    name: string;
    /** The placeholder. */
    translation: ReactNode;
  };

const TextareaField = ({
  basis = 160,
  disabled = false,
  grow = 0,
  innerRef,
  inputFontSize = 'SMALL',
  name,
  onContentSizeChange,
  style,
  translation,
  ...options
}: Props) => {
  // What is left in `options` after the props above are taken out goes to `useField` as it is. A
  // new prop meant for drawing has to be taken out by name, or it ends up there.
  const { input, meta } = useField(name, options);
  const hasError = shouldErrorBeShown({ meta, value: input.value });
  const isDisabled = disabled || meta.submitting;
  // The native placeholder takes only a string; a translation that is an element leaves the input
  // without one.
  const placeholder = isString(translation) ? translation : undefined;
  // Used as both the lower and the upper limit: the default of 160 holds the frame at 160 however
  // long the text is. With 'auto', or a `grow` other than 0, it is undefined and both limits fall
  // away.
  const height = grow === 0 && basis !== 'auto' ? basis : undefined;
  return (
    <Column
      basis={basis}
      style={[
        styles.frame,
        {
          backgroundColor: colors[isDisabled ? 'blue050' : 'white'],
          borderColor: colors[hasError ? 'red900' : 'blue100'],
          maxHeight: height,
          minHeight: height,
        },
      ]}
    >
      <TextInput
        {...keepsPresses}
        {...namedByLabel(name, placeholder)}
        editable={!isDisabled}
        multiline
        onBlur={afterPress(input.onBlur)}
        onChangeText={input.onChange}
        onContentSizeChange={onContentSizeChange}
        onFocus={input.onFocus}
        placeholder={placeholder}
        placeholderTextColor={colors.blue600}
        ref={(element) => innerRef?.(element, name)}
        style={[
          styles.text,
          basis === 'auto' && growingInput,
          { color: colors[hasError ? 'red900' : 'blue900'], fontSize: inputFontSizes[inputFontSize] },
          style,
        ]}
        textAlignVertical="top"
        underlineColorAndroid="transparent"
        value={String(input.value)}
      />
    </Column>
  );
};

/** A field of a form for several lines, without label and messages. Screens mostly take the one with a label. */
export const Textarea = TranslationHoC({ alwaysRender: true })(TextareaField);

/**
 * `unframedInput` is spread first, so that the keys after it win. The frame draws the border
 * instead and clips the input at its rounded corners.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: radius, borderWidth: 1, overflow: 'hidden' },
  text: {
    ...unframedInput,
    flexGrow: 1,
    flexShrink: 1,
    fontFamily: fontFamily('lato-regular'),
    padding: 8,
    width: '100%',
  },
});
