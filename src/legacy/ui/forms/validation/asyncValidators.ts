import { Map } from 'immutable';
import type { ApiResponse } from '../../../api/ApiResponse';
import { isValid } from '../../../api/errorAnswers';
import { type FieldValidationError, VALIDATION_NETWORK_ERROR } from '../../../constants/fieldErrors';
import { fields } from '../../../constants/fields';
import type { FieldErrors } from '../../../forms/checkField';
import type { FormErrors } from '../../../forms/formState';
import { isValidField } from '../../../utils/fieldFeedback';
import { PHONE_INVALID_ERROR, PHONE_TYPE_INVALID_ERROR, type PhoneType, phoneTypes } from './phones';

const EMAIL_INVALID_ERROR: FieldValidationError = { id: 'global.forms.errors.invalidEmail' };

type Question = {
  /** Asks the validation service. */
  action: (value: string) => Promise<ApiResponse>;
  /** Those of the whole form. */
  asyncErrors?: FormErrors;
  fieldName: string;
  value: unknown;
};

/** An empty field isn't asked about and keeps the error that it had. */
const check = async (
  { action, asyncErrors = Map(), fieldName, value }: Question,
  judge: (response: ApiResponse) => FieldValidationError | undefined,
): Promise<FieldErrors> => {
  const text = isValidField(value);
  if (text === '') return asyncErrors.toObject();
  const response = await action(text);
  const error = response.ok ? judge(response) : VALIDATION_NETWORK_ERROR;
  return (error ? asyncErrors.set(fieldName, error) : asyncErrors.delete(fieldName)).toObject();
};

/** Gives the form's errors with the verdict on this field. Any type of number will do unless one is wanted. */
export const asyncValidatePhone = ({ phoneType, ...question }: Question & { phoneType?: PhoneType }) =>
  check(question, (response) => {
    if (!isValid(response)) return PHONE_INVALID_ERROR;
    const { type } = response.payload as { type?: unknown };
    const isWanted = type !== phoneTypes.UNKNOWN && (phoneType === undefined || phoneType === type);
    return isWanted ? undefined : PHONE_TYPE_INVALID_ERROR;
  });

/** Gives the form's errors with the verdict on this field. */
export const asyncValidateEmail = ({
  fieldName = fields.EMAIL,
  ...question
}: Omit<Question, 'fieldName'> & { fieldName?: string }) =>
  check({ ...question, fieldName }, (response) => (isValid(response) ? undefined : EMAIL_INVALID_ERROR));
