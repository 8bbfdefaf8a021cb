/*
 * Judges the values of form fields and returns an error with a message id, or undefined for a
 * value that passes. Compound checks call the simpler ones first, so the first rule that fails
 * decides the message. Checks that depend on another field read it from the form's values, their
 * second argument.
 */
import { isCollection } from 'immutable';
import { type FieldValidationError, INSERT_NAME_AND_SURNAME, MANDATORY_FIELD_ERROR } from '../constants/fieldErrors';
import { fields } from '../constants/fields';
import { ACTIVITY_YEARS_MAX, ACTIVITY_YEARS_MIN, activityTypes } from '../constants/merchants';
import type { ReadableRecord } from '../types/ReadableRecord';
import { emailPattern, MIN_LENGTH, passwordPattern } from './patterns';
import { getCommaSeparatedValues, isString, trim } from './text';

/** Nothing when the value is fine. The form hands over its other values, its props and the field's name as well. */
type Verdict = FieldValidationError | undefined;

const samePasswords: FieldValidationError = { id: 'global.forms.errors.samePasswords' };
const emailsNotValid: FieldValidationError = { id: 'global.forms.errors.emailsNotValid' };

/**
 * The number 0 is falsy and counts as missing, while '0' passes. A text of blanks is truthy and
 * needs the second test. `String` is there because `trim` gives '' for a number, which would
 * refuse 5.
 */
export const validateMandatoryField = (value: unknown): Verdict =>
  !value || trim(String(value)) === '' ? MANDATORY_FIELD_ERROR : undefined;

/** Only asks for a value; whether it is whole is not tested. */
export const validateMandatoryIntegerField = (value: unknown): Verdict => (value ? undefined : MANDATORY_FIELD_ERROR);

export const validateMandatoryCheckboxGroup = (value: unknown): Verdict => {
  // Takes an Immutable collection or an array; anything else, undefined included, counts as no
  // choice.
  const hasChoice = isCollection(value) ? !value.isEmpty() : Array.isArray(value) && value.length > 0;
  return hasChoice ? undefined : MANDATORY_FIELD_ERROR;
};

export const validateMandatoryNameAndSurname = (value: unknown): Verdict => {
  // Splits at blanks only and drops pieces that trim to nothing, so 'Anna  Rossi' has two words
  // and 'Anna\tRossi' one.
  const words = isString(value) ? value.split(' ').filter(trim) : [];
  return words.length < 2 ? INSERT_NAME_AND_SURNAME : undefined;
};

export const validatePassword = (value: unknown): Verdict => {
  // Blanks at the ends do not count, so ' abc ' passes with three characters.
  const password = trim(value);
  if (password === '') {
    return MANDATORY_FIELD_ERROR;
  }
  // A blank inside fails the pattern as well, so 'ab cd' is reported as too short. The pattern
  // holds its own minimum, which must change together with `MIN_LENGTH`, the figure in the
  // message.
  return passwordPattern.test(password)
    ? undefined
    : { id: 'global.forms.errors.passwordTooShort', values: { min: MIN_LENGTH } };
};

/**
 * Two blank passwords are not reported as equal.
 */
const validateDifference = (password: unknown, other: unknown): Verdict =>
  trim(password) !== '' && trim(password) === trim(other) ? samePasswords : undefined;

/**
 * `??` reaches the comparison only when the new password has passed its own rules, so a missing or
 * short one is reported first.
 */
export const validateNewAndOldPassword = (newPassword: unknown, values: ReadableRecord): Verdict =>
  validatePassword(newPassword) ?? validateDifference(newPassword, values.get(fields.OLD_PASSWORD));

/** An old password may be of any form. */
export const validateOldAndNewPassword = (oldPassword: unknown, values: ReadableRecord): Verdict =>
  trim(oldPassword) === '' ? MANDATORY_FIELD_ERROR : validateDifference(oldPassword, values.get(fields.NEW_PASSWORD));

/**
 * `every` holds for an empty list, so a blank value or one of bare commas passes.
 */
export const validateCommaSeparatedEmails = (value: unknown): Verdict =>
  getCommaSeparatedValues(trim(value)).every((email) => emailPattern.test(email)) ? undefined : emailsNotValid;

/**
 * The blank has to be caught first, because the optional variant accepts it.
 */
export const validateRequiredCommaSeparatedEmails = (value: unknown): Verdict =>
  trim(value) === '' ? MANDATORY_FIELD_ERROR : validateCommaSeparatedEmails(value);

export const validateActivityYears = (value: unknown): Verdict => {
  // A blank or the number 0 gives undefined and skips both bounds, whereas the text '0' becomes 0
  // and is compared. A text that is no number becomes NaN, for which both comparisons are false,
  // so it passes.
  const years = value ? Number(value) : undefined;
  if (years !== undefined && years < ACTIVITY_YEARS_MIN) {
    return { id: 'global.forms.errors.lowerThanNumber', values: { min: ACTIVITY_YEARS_MIN } };
  }
  if (years !== undefined && years > ACTIVITY_YEARS_MAX) {
    return { id: 'global.forms.errors.higherThanNumber', values: { max: ACTIVITY_YEARS_MAX } };
  }
  return undefined;
};

/**
 * A type that is not listed finds no field here, so neither code is mandatory for it.
 */
const fiscalFields: Readonly<Record<string, string>> = {
  [activityTypes.COMPANY]: fields.VAT_CODE,
  [activityTypes.PRIVATE]: fields.TAX_CODE,
};

/** For both fields: only the one that belongs to the chosen kind of activity is mandatory. */
export const validateTaxCodeAndVatCode = (
  value: unknown,
  values: ReadableRecord,
  _props: unknown,
  field: string,
): Verdict =>
  fiscalFields[String(values.get(fields.ACTIVITY_TYPE))] === field ? validateMandatoryField(value) : undefined;
