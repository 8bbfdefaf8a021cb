/*
 * An e-mail field that offers complete addresses while one is typed. The text lives in the form:
 * typing or choosing changes it there, and the suggestions are worked out anew from it at each
 * drawing, without a request. Choosing one also starts the server's check, whose outcome belongs
 * to the same form field. The only state kept here is whether the first value has been changed
 * yet.
 */
import { List } from 'immutable';
import { type ComponentProps, useState } from 'react';
import { countrySelector } from '../../../api/configSelectors';
import { inputTypes } from '../../../constants/inputTypes';
import { checkField } from '../../../forms/checkField';
import { change } from '../../../forms/formActions';
import { getFieldValue } from '../../../forms/formSelectors';
import { toSuggestion } from '../../../model/entities/suggestions/SuggestionModel';
import { useDispatch, useSelector } from '../../../model/storeBindings';
import { FieldActions, FieldAsyncValidateLoader } from '../../forms/input/FieldActions';
import { FieldError } from '../../forms/input/FieldError';
import { FieldLabel } from '../../forms/input/FieldLabel';
import { FieldSuggestion } from '../../forms/input/FieldSuggestion';
import type { InputSlotProps } from '../../forms/input/Input';
import { asyncValidateEmail } from '../../forms/validation/asyncValidators';
import { validateEmail } from '../../forms/validation/serverValidation';
import { Column } from '../../layout/boxes';
import { CancelAction } from '../typeahead/CancelAction';
import { Typeahead } from '../typeahead/Typeahead';
import { TypeaheadInput } from '../typeahead/TypeaheadInput';
import { suggestEmails } from './suggestEmails';

const selectCountry = countrySelector();

/**
 * The first two props steer the frame around the actions; the rest describe the field and go to
 * the cancel action, while the loader needs just `asyncValidating`.
 */
const EmailWithSuggestionsRight = ({ shouldAsyncValidateInput, showAction, ...field }: InputSlotProps) => (
  <FieldActions shouldAsyncValidateInput={shouldAsyncValidateInput} showAction={showAction}>
    <CancelAction {...field} />
    <FieldAsyncValidateLoader asyncValidating={field.asyncValidating} />
  </FieldActions>
);

type Props = Pick<
  ComponentProps<typeof TypeaheadInput>,
  | 'disabled'
  | 'form'
  | 'name'
  | 'placeholder'
  | 'placeholderId'
  | 'returnKeyType'
  | 'shouldAsyncValidateInput'
  | 'validate'
> & {
  /** An empty one draws no label. */
  labelId?: string;
  /**
   * Translation id of the hint beneath the field; it has nothing to do with the addresses offered.
   */
  suggestionId?: string;
};

/** An e-mail address that needn't be typed to its end. What is chosen is judged by the server at once. */
export const EmailWithSuggestions = ({
  labelId = 'global.forms.email.label',
  placeholderId = 'global.generic.email',
  suggestionId,
  ...input
}: Props) => {
  const { form, name, shouldAsyncValidateInput } = input;
  const dispatch = useDispatch();
  const country = useSelector(selectCountry);
  // A field without a value counts as an empty text, so that it can be split and compared.
  const value = useSelector((state) => String(getFieldValue(state, form, name) ?? ''));

  // An address that stood there from the start needs no completion.
  const [untouchedValue, setUntouchedValue] = useState<string | undefined>(value);
  // With "anna@libero" there from the start the list stays empty; "anna@liber" ends that and
  // brings suggestions.
  const isUntouched = value === untouchedValue;
  // Once undefined, it equals no text, so typing the first address again does bring suggestions.
  // Setting state while drawing makes React draw again at once, and the test for undefined keeps
  // that from repeating without end.
  if (!isUntouched && untouchedValue !== undefined) setUntouchedValue(undefined);
  const dataset = List(isUntouched ? [] : suggestEmails(value, country).map(toSuggestion));

  // Runs after a choice whether or not `shouldAsyncValidateInput` is set. It ignores the
  // suggestion itself: `checkField` is told the form and the field, and hands the address to
  // `ask`.
  const check = () =>
    dispatch(
      checkField({
        ask: (address, asyncErrors) =>
          asyncValidateEmail({
            // The validator has no access to the store, so the request is dispatched for it here.
            action: (text) => dispatch(validateEmail(text)),
            asyncErrors,
            fieldName: name,
            value: address,
          }),
        field: name,
        form,
      }),
    );

  // The column around the list has a `zIndex` to lift it over the error and the hint, which come
  // later and would otherwise be drawn on top where they overlap. An empty dataset also turns
  // `showResults` off.
  return (
    <Column grow={0} shrink={0}>
      <FieldLabel htmlFor={name} translationId={labelId} />
      <Column grow={0} shrink={0} style={{ zIndex: 15 }}>
        <Typeahead
          dataset={dataset}
          onChange={(address) => dispatch(change(form, name, address))}
          onSuggestionSelected={check}
          showResults={!dataset.isEmpty()}
          value={value}
        >
          <TypeaheadInput
            {...input}
            placeholderId={placeholderId}
            Right={EmailWithSuggestionsRight}
            showAction
            type={inputTypes.EMAIL}
          />
        </Typeahead>
      </Column>
      <FieldError form={form} name={name} shouldAsyncValidateInput={shouldAsyncValidateInput} />
      <FieldSuggestion translationId={suggestionId} />
    </Column>
  );
};
