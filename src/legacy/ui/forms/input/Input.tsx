/*
 * Joins a text field to the store of its form. `useField` gives the value and the handlers,
 * `useReturnKey` decides what the return key does, and `InputView` draws the text between the
 * optional `Left` and `Right` parts. Each change goes from the native event through
 * `getFormInputValue` into the store and comes back as `value`. The props are split into three
 * groups: those for the frame, those for the right slot, and the rest, which goes to the input.
 */
import type { ComponentType } from 'react';
import type { FormName } from '../../../constants/forms';
import { returnKeyTypes } from '../../../constants/inputTypes';
import { useField } from '../../../forms/useField';
import { useFormatMessage } from '../../../i18n/useFormatMessage';
import { returnNull } from '../../../utils/returnNull';
import { Column, Row } from '../../layout/boxes';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import type { TextValues } from '../../typography/TranslationHoC';
import { type FormFieldMeta, FormFieldMetaHoC } from '../wiring/FormFieldMetaHoC';
import { useReturnKey } from '../wiring/useReturnKey';
import { FieldWrapper, type Frame } from './FieldWrapper';
import { getFormInputValue } from './getFormInputValue';
import { InputView, type InputViewProps, type TextInputElement } from './InputView';

/**
 * Taken from the hook's second parameter, so that the props here follow its options.
 */
type FieldOptions = NonNullable<Parameters<typeof useField>[1]>;

/** What a text field tells the component at its right end. */
export type InputSlotProps = Omit<FormFieldMeta, 'disabled' | 'error'> & {
  form: FormName;
  onActionClick?: () => void;
  showAction: boolean;
};

/**
 * The omitted handlers and `value` would clash with those of `useField`, whose callbacks take
 * other arguments than native events.
 */
type Props = FormFieldMeta &
  Frame &
  FieldOptions &
  Omit<InputViewProps, 'onBlur' | 'onChange' | 'onFocus' | 'onSubmitEditing' | 'ref' | 'value'> & {
    form: FormName;
    /** The return key sends the form. */
    autoSubmit?: boolean;
    /** Gets null when the input goes. */
    innerRef?: (input: TextInputElement | null, name: string) => void;
    /** Of return keys that don't send the form. */
    onSubmitEditing?: (name: string) => void;
    /** Wins over `placeholderId`. */
    placeholder?: string;
    /**
     * Used if `placeholder` is missing or an empty string.
     */
    placeholderId?: string;
    placeholderValues?: TextValues;
    Left?: ComponentType<{ form: FormName; name: string }>;
    Right?: ComponentType<InputSlotProps>;
    /** For `Right`, as `showAction` is. */
    onActionClick?: () => void;
    showAction?: boolean;
  };

/**
 * Whatever isn't named here ends up in `view` and so reaches `InputView`. That is why `error` is
 * picked out although nothing reads it.
 */
const TextField = ({
  asyncValidating,
  autoSubmit = false,
  blurOnSubmit = false,
  borderColor,
  borderRadius,
  borderSize,
  disabled,
  error: _,
  form,
  hasError,
  hasValue,
  innerRef,
  inputHeight = 50,
  Left = returnNull,
  maxLength = 524288,
  name,
  normalize,
  onActionClick,
  onBlur,
  onChange,
  onFocus,
  onSubmitEditing,
  placeholder,
  placeholderId,
  placeholderValues,
  returnKeyType = returnKeyTypes.DONE,
  Right = returnNull,
  shouldAsyncValidateInput,
  showAction = false,
  type,
  validate,
  ...view
}: Props) => {
  const formatMessage = useFormatMessage();
  // The caller's callbacks go in here and not to the input, which gets the wrapped handlers that
  // the hook returns.
  const { input } = useField(name, { normalize, onBlur, onChange, onFocus, validate });
  // The returned function takes a callback for keys that don't send the form. It is called with
  // the field's name, not with its text.
  const pressReturn = useReturnKey({ autoSubmit, form, name, returnKeyType });
  const frame = { asyncValidating, borderColor, borderRadius, borderSize, disabled, hasError, inputHeight, type };
  // The slot gets neither `error` nor `disabled`, which `InputSlotProps` leaves out too.
  const slot = { asyncValidating, form, hasError, hasValue, name, onActionClick, shouldAsyncValidateInput, showAction };
  return (
    <FieldWrapper {...frame}>
      <Row align="center">
        <Left form={form} name={name} />
        <Column>
          <InputView
            {...view}
            blurOnSubmit={blurOnSubmit}
            disabled={disabled}
            hasError={hasError}
            inputHeight={inputHeight}
            maxLength={maxLength}
            name={name}
            onBlur={input.onBlur}
            onChange={(event) => input.onChange(getFormInputValue(event))}
            onFocus={input.onFocus}
            onSubmitEditing={() => pressReturn(() => onSubmitEditing?.(name))}
            placeholder={
              placeholder || (placeholderId && formatMessage({ id: placeholderId, values: placeholderValues }))
            }
            ref={(element) => innerRef?.(element, name)}
            returnKeyType={returnKeyType}
            type={type}
            value={String(input.value)}
          />
        </Column>
        <Right {...slot} />
      </Row>
    </FieldWrapper>
  );
};

/** A text field of a form, without label and messages. It shows what the store holds, whoever put it there. */
export const Input = DisplayNameHoC('Molecules.Input')(FormFieldMetaHoC(TextField));
