/** What is wrong with a field: the key of a text and the values of its placeholders. */
export type FieldValidationError = {
  readonly id: string;
  readonly values?: Readonly<Record<string, string | number>>;
};

export const MANDATORY_FIELD_ERROR: FieldValidationError = { id: 'global.forms.errors.mandatoryField' };
export const INSERT_NAME_AND_SURNAME: FieldValidationError = { id: 'global.forms.errors.insertNameAndSurname' };
export const INVALID_URL_ERROR: FieldValidationError = { id: 'global.forms.errors.invalidUrl' };
/** The server could not be asked. */
export const VALIDATION_NETWORK_ERROR: FieldValidationError = { id: 'global.forms.errors.validationNetworkError' };
