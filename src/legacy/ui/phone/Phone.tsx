/*
 * Draws a phone number's field with its label, a read-only prefix, its error and a suggestion. The
 * parts don't hand the value to each other but are tied together by the names of the form and the
 * field. An empty number is caught by the mandatory check, while the server's check needs a form
 * that is set up to run it on change.
 */
import type { ComponentProps } from 'react';
import { inputTypes, type ReturnKeyType } from '../../constants/inputTypes';
import { validateMandatoryField } from '../../utils/validators';
import { FieldAsyncValidateActions } from '../forms/input/FieldActions';
import { FieldError } from '../forms/input/FieldError';
import { FieldLabel } from '../forms/input/FieldLabel';
import { FieldSuggestion } from '../forms/input/FieldSuggestion';
import { Input } from '../forms/input/Input';
import { autoComplete } from '../forms/input/inputVocabulary';
import { asyncValidatePhone } from '../forms/validation/asyncValidators';
import { validatePhone } from '../forms/validation/serverValidation';
import { AsyncValidateOnMount } from '../forms/wiring/AsyncValidateOnMount';
import { Column, Row } from '../layout/boxes';
import { DisplayNameHoC } from '../typography/DisplayNameHoC';
import type { TextValues } from '../typography/TranslationHoC';
import { PhonePrefix } from './PhonePrefix';

/**
 * Only these props of `Input` are open to the caller; the type, the mandatory check and what
 * stands at the right are fixed below.
 */
type Props = Pick<
  ComponentProps<typeof Input>,
  'autoSubmit' | 'disabled' | 'form' | 'innerRef' | 'name' | 'onSubmitEditing' | 'placeholder' | 'placeholderId'
> & {
  /** An empty one draws no label. */
  labelId?: string;
  /**
   * Has no default, so each caller has to choose; the phone dialog passes `GO`, as the number is
   * the last thing to fill in there.
   */
  returnKeyType: ReturnKeyType;
  /** Has the server judge the number that is there when the field appears. Any type of number will do then. */
  shouldAsyncValidateOnMount?: boolean;
  suggestionId?: string;
  /**
   * Fills in the message of `suggestionId` and is of no use without it.
   */
  suggestionValues?: TextValues;
};

/** A phone number without its prefix. While it is typed, the server judges it if the form asks for that. */
export const Phone = DisplayNameHoC('Organisms.Form.Phone')(
  ({
    labelId = 'global.forms.phone.label',
    placeholderId = 'global.forms.phone.placeholder',
    shouldAsyncValidateOnMount = true,
    suggestionId,
    suggestionValues,
    ...input
  }: Props) => {
    // The error and the check on mount need the same pair that the input gets through `...input`.
    // The prefix gets the form alone, since it has a field name of its own.
    const field = { form: input.form, name: input.name };
    // The fixed props follow `...input` and so win over it. Turning off the check on mount leaves
    // the one on change in place, because `shouldAsyncValidateInput` is set either way.
    return (
      <Column grow={0} shrink={0}>
        {shouldAsyncValidateOnMount && (
          <AsyncValidateOnMount {...field} asyncValidateAction={asyncValidatePhone} validateAction={validatePhone} />
        )}
        <FieldLabel htmlFor={input.name} translationId={labelId} />
        <Row>
          <PhonePrefix form={input.form} />
          <Column style={{ paddingLeft: 16 }}>
            <Input
              {...input}
              autoComplete={autoComplete.OFF}
              placeholderId={placeholderId}
              Right={FieldAsyncValidateActions}
              shouldAsyncValidateInput
              type={inputTypes.TEL}
              validate={validateMandatoryField}
            />
          </Column>
        </Row>
        <FieldError {...field} shouldAsyncValidateInput />
        <FieldSuggestion translationId={suggestionId} translationValues={suggestionValues} />
      </Column>
    );
  },
);
