/*
 * Puts together a label, an input, an error and a hint for one e-mail field, tied to each other by
 * `form` and `name`. It keeps no state of its own. `shouldAsyncValidateInput` reaches the input
 * and the error as well as the check on mount, so the three agree on whether the server has a say.
 */
import type { ComponentProps } from 'react';
import { inputTypes } from '../../../constants/inputTypes';
import { FieldAsyncValidateActions } from '../../forms/input/FieldActions';
import { FieldError } from '../../forms/input/FieldError';
import { FieldLabel } from '../../forms/input/FieldLabel';
import { FieldSuggestion } from '../../forms/input/FieldSuggestion';
import { Input } from '../../forms/input/Input';
import { autoComplete } from '../../forms/input/inputVocabulary';
import { asyncValidateEmail } from '../../forms/validation/asyncValidators';
import { validateEmail } from '../../forms/validation/serverValidation';
import { AsyncValidateOnMount } from '../../forms/wiring/AsyncValidateOnMount';
import { Column } from '../../layout/boxes';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';

/**
 * Just these props of `Input` are open to callers; its type, completion and right-hand slot are
 * fixed below.
 */
type Props = Pick<
  ComponentProps<typeof Input>,
  | 'autoSubmit'
  | 'form'
  | 'innerRef'
  | 'name'
  | 'onSubmitEditing'
  | 'placeholder'
  | 'placeholderId'
  | 'placeholderValues'
  | 'readOnly'
  | 'returnKeyType'
  | 'shouldAsyncValidateInput'
  | 'validate'
> & {
  /** Wins over `labelId`. */
  label?: string;
  labelId?: string;
  /**
   * Translation id of the hint beneath the error.
   */
  suggestionId?: string;
};

/**
 * An e-mail address with its label and messages. With `shouldAsyncValidateInput` the server judges what it holds at first;
 * what is typed is up to the form.
 */
export const Email = DisplayNameHoC('Organisms.Form.Email')(
  ({
    label,
    labelId = 'global.forms.email.label',
    placeholderId = 'global.generic.email',
    suggestionId,
    validate,
    ...input
  }: Props) => {
    // Read without being taken out of `input`, so `Input` still receives them with the spread.
    const { form, name, readOnly, shouldAsyncValidateInput } = input;
    // The check on mount is drawn only on request. A read-only field gets no `validate`, so a
    // value the user can't change isn't held against them by it. What follows the spread in
    // `Input` overrides what the caller passed.
    return (
      <Column grow={0} shrink={0}>
        {shouldAsyncValidateInput && (
          <AsyncValidateOnMount
            asyncValidateAction={asyncValidateEmail}
            form={form}
            name={name}
            validateAction={validateEmail}
          />
        )}
        <FieldLabel htmlFor={name} translation={label} translationId={labelId} />
        <Input
          {...input}
          autoComplete={autoComplete.EMAIL}
          placeholderId={placeholderId}
          Right={FieldAsyncValidateActions}
          type={inputTypes.EMAIL}
          validate={readOnly ? undefined : validate}
        />
        <FieldError form={form} name={name} shouldAsyncValidateInput={shouldAsyncValidateInput} />
        <FieldSuggestion translationId={suggestionId} />
      </Column>
    );
  },
);
