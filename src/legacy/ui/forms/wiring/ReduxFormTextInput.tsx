/*
 * Draws the toolkit's text input as a field of a form in the store. `useField` gives the value and
 * the handlers, the wrapper around the component the error and validation state, and
 * `useReturnKey` decides whether the return key sends the form or goes on to `onSubmitEditing`.
 */
import type { ComponentProps } from 'react';
import { TextInput } from '@/design/ui-toolkit/TextInput';
import type { FormName } from '../../../constants/forms';
import { returnKeyTypes } from '../../../constants/inputTypes';
import { useField } from '../../../forms/useField';
import { useFormatMessage } from '../../../i18n/useFormatMessage';
import { type FormFieldMeta, FormFieldMetaHoC } from './FormFieldMetaHoC';
import { useReturnKey } from './useReturnKey';

type FieldOptions = NonNullable<Parameters<typeof useField>[1]>;
type ToolkitProps = ComponentProps<typeof TextInput>;

type Props = FormFieldMeta &
  FieldOptions &
  Omit<
    ToolkitProps,
    | 'disabled'
    | 'errorMessage'
    | 'id'
    | 'invalid'
    | 'loading'
    | 'name'
    | 'onBlur'
    | 'onChange'
    | 'onFocus'
    | 'onSubmitEditing'
    | 'ref'
    | 'returnKeyType'
    | 'value'
  > & {
    /** The return key sends the form. */
    autoSubmit?: boolean;
    form: FormName;
    innerRef?: ToolkitProps['ref'];
    /** Of return keys that don't send the form. */
    onSubmitEditing?: (value: unknown) => void;
    returnKeyType?: (typeof returnKeyTypes)[keyof typeof returnKeyTypes];
  };

/** A text field of a form in the look of the later screens. It shows its own label and error. */
export const ReduxFormTextInput = FormFieldMetaHoC(
  ({
    asyncValidating,
    autoSubmit = false,
    disabled,
    error,
    form,
    hasError,
    hasValue: _,
    innerRef,
    name,
    normalize,
    onBlur,
    onChange,
    onFocus,
    onSubmitEditing,
    returnKeyType = returnKeyTypes.DONE,
    shouldAsyncValidateInput: __,
    validate,
    ...look
  }: Props) => {
    const formatMessage = useFormatMessage();
    // The host's handlers go through `useField` and not straight to the input, which gets the ones
    // that come back in `input`.
    const { input } = useField(name, { normalize, onBlur, onChange, onFocus, validate });
    // Without `autoSubmit`, or while the server is still checking this field, the return key ends
    // in the callback below, which passes on the value of the last render.
    const pressReturn = useReturnKey({ autoSubmit, form, name, returnKeyType });
    // `error` must be an object even when there is nothing wrong, since it is taken apart
    // unconditionally. A missing `translationId` is what leaves the message out.
    const { translationId, translationValues } = error;
    return (
      <TextInput
        {...look}
        disabled={disabled}
        errorMessage={translationId && formatMessage({ id: translationId, values: translationValues })}
        invalid={hasError}
        loading={asyncValidating}
        name={name}
        onBlur={input.onBlur}
        onChange={input.onChange}
        onFocus={input.onFocus}
        onSubmitEditing={() => pressReturn(() => onSubmitEditing?.(input.value))}
        ref={innerRef}
        returnKeyType={returnKeyType}
        value={String(input.value)}
      />
    );
  },
);
