/*
 * Draws the bare text input that form fields and fillable options share. The order in which the
 * props are spread decides who wins: the caller's props come first, then the label and the
 * defaults, then what `nativeInputProps` knows of the type, and last what `revealed` changes.
 * State such as `disabled`, `hasError` and `hidden` is turned into native props and styles here,
 * so the input keeps no state of its own.
 */
import type { ComponentProps, ComponentRef } from 'react';
import { TextInput } from 'react-native';
import { afterPress, fontFamily, keepsPresses, unframedInput } from '@/design/shared/platformStyles';
import { platform } from '@/device/platform';
import { type InputType, inputTypes, nativeInputProps, type ReturnKeyType } from '../../../constants/inputTypes';
import { colors } from '../../theme/colors';
import type { Size } from '../../theme/sizes';
import type { TextAlign } from '../../theme/typography';
import { namedByLabel } from './FieldLabel';
import { inputFontSizes } from './inputFontSizes';
import {
  type AutoCapitalize,
  type AutoComplete,
  autoCapitalize as capitalisation,
  autoComplete as completion,
} from './inputVocabulary';

/**
 * Taken from the component, so the picked props keep the types that React Native gives them.
 */
type PlatformProps = ComponentProps<typeof TextInput>;

/** What the `innerRef` of a text field gets. */
export type TextInputElement = ComponentRef<typeof TextInput>;

export type InputLook = {
  disabled?: boolean;
  hasError?: boolean;
  /** Draws nothing, while the field goes on to exist. */
  hidden?: boolean;
  inputAlignment?: TextAlign;
  /**
   * The one size left out has no entry in `inputFontSizes`, so the text would get no font size.
   */
  inputFontSize?: Exclude<Size, 'XXLARGE'>;
  /**
   * Sets both the height and the flex basis, and with no shrinking the input can't get lower than
   * this.
   */
  inputHeight?: 60 | 50 | 40 | 32;
  /** Shows a password. Its letters are left as they are typed. */
  revealed?: boolean;
};

export type InputViewProps = InputLook &
  Pick<
    PlatformProps,
    | 'blurOnSubmit'
    | 'maxLength'
    | 'onBlur'
    | 'onChange'
    | 'onFocus'
    | 'onSubmitEditing'
    | 'placeholder'
    | 'ref'
    | 'selectTextOnFocus'
    | 'testID'
    | 'value'
  > & {
    /** Counts for the types that don't know better. */
    autoCapitalize?: AutoCapitalize;
    /**
     * Isn't passed on under Android.
     */
    autoComplete?: AutoComplete;
    /**
     * Ties the input to its label: `email` looks for the id `label-email`, which `Label` sets from
     * the same name.
     */
    name: string;
    returnKeyType?: ReturnKeyType;
    /**
     * Picks the native props, which override `autoCapitalize` and `autoCorrect`. Only plain text
     * starts out with correction on, and the hidden type isn't displayed.
     */
    type: InputType;
  };

/** A text input of one line, without a frame. The line stands in the middle of the height, whatever its size. */
export const InputView = ({
  autoCapitalize = capitalisation.SENTENCES,
  autoComplete = completion.OFF,
  disabled = false,
  hasError = false,
  hidden = false,
  inputAlignment = 'left',
  inputFontSize = 'MEDIUM',
  inputHeight = 50,
  name,
  onBlur,
  revealed = false,
  type,
  ...props
}: InputViewProps) => (
  <TextInput
    {...keepsPresses}
    {...props}
    {...namedByLabel(name, props.placeholder)}
    {...(platform.os !== 'android' && { autoComplete: autoComplete as PlatformProps['autoComplete'] })}
    autoCapitalize={autoCapitalize}
    autoCorrect={type === inputTypes.TEXT}
    {...nativeInputProps[type]}
    {...(revealed && { autoCapitalize: capitalisation.NONE, secureTextEntry: false })}
    editable={!disabled}
    onBlur={onBlur && afterPress(onBlur)}
    placeholderTextColor={colors.blue600}
    tabIndex={disabled ? -1 : 0}
    style={[
      unframedInput,
      {
        color: hasError ? colors.red900 : colors.blue900,
        display: hidden || type === inputTypes.HIDDEN ? 'none' : 'flex',
        flexBasis: inputHeight,
        flexGrow: 1,
        flexShrink: 0,
        fontFamily: fontFamily('lato-regular'),
        fontSize: inputFontSizes[inputFontSize],
        height: inputHeight,
        paddingHorizontal: 16,
        paddingVertical: 0,
        textAlign: inputAlignment,
      },
    ]}
    underlineColorAndroid="transparent"
  />
);
