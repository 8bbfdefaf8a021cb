/*
 * Only the boolean true passes; 'true' and 1 count as missing.
 */
import { type FieldValidationError, MANDATORY_FIELD_ERROR } from '../../../constants/fieldErrors';

export const validateRequiredCheckbox = (value: unknown): FieldValidationError | undefined =>
  value === true ? undefined : MANDATORY_FIELD_ERROR;
