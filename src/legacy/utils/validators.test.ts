/*
 * Checks the form validators by the id of the error they return, then the e-mail pattern and the
 * rule for showing a field's error. Tables pair an input with its expected outcome, where
 * undefined means that the value is accepted. Validators that look at other fields receive those
 * in an Immutable map.
 */
import { List, Map } from 'immutable';
import { INSERT_NAME_AND_SURNAME, MANDATORY_FIELD_ERROR } from '../constants/fieldErrors';
import { shouldErrorBeShown } from './fieldFeedback';
import { validate } from './patterns';
import {
  validateActivityYears,
  validateCommaSeparatedEmails,
  validateMandatoryCheckboxGroup,
  validateMandatoryField,
  validateMandatoryNameAndSurname,
  validateNewAndOldPassword,
  validateOldAndNewPassword,
  validatePassword,
  validateRequiredCommaSeparatedEmails,
  validateTaxCodeAndVatCode,
} from './validators';

const MANDATORY = MANDATORY_FIELD_ERROR.id;
const TOO_SHORT = 'global.forms.errors.passwordTooShort';
const SAME = 'global.forms.errors.samePasswords';
const EMAILS = 'global.forms.errors.emailsNotValid';

// The number 0 counts as missing, the text '0' as entered. A tab does not separate two names, but
// a double blank does. 'dieci' becomes NaN, which lies neither below nor above a bound. With a
// semicolon, the two addresses are read as a single one and fail, while ',,' is not blank and yet
// holds no address that could fail.
it.each([
  [validateMandatoryField, 0, MANDATORY],
  [validateMandatoryField, ' \n', MANDATORY],
  [validateMandatoryField, 5, undefined],
  [validateMandatoryField, '0', undefined],
  [validateMandatoryCheckboxGroup, List(), MANDATORY],
  [validateMandatoryCheckboxGroup, undefined, MANDATORY],
  [validateMandatoryCheckboxGroup, List(['a']), undefined],
  [validateMandatoryNameAndSurname, ' Anna ', INSERT_NAME_AND_SURNAME.id],
  [validateMandatoryNameAndSurname, 'Anna\tRossi', INSERT_NAME_AND_SURNAME.id],
  [validateMandatoryNameAndSurname, 'Anna  Rossi', undefined],
  [validatePassword, ' abc ', undefined],
  [validatePassword, 'ab', TOO_SHORT],
  [validatePassword, 'ab cd', TOO_SHORT],
  [validatePassword, '  ', MANDATORY],
  [validateActivityYears, '0', 'global.forms.errors.lowerThanNumber'],
  [validateActivityYears, '1000', 'global.forms.errors.higherThanNumber'],
  [validateActivityYears, '999', undefined],
  [validateActivityYears, 'dieci', undefined],
  [validateCommaSeparatedEmails, 'a@b.it, c@d', undefined],
  [validateCommaSeparatedEmails, 'a@b.it; c@d.it', EMAILS],
  [validateCommaSeparatedEmails, '', undefined],
  [validateRequiredCommaSeparatedEmails, ' ', MANDATORY],
  [validateRequiredCommaSeparatedEmails, ',,', undefined],
])('%p of %j gives %s', (validator, value, id) => {
  expect(validator(value)?.id).toBe(id);
});

it('compares a new password with the old one, in whichever field it looks', () => {
  // Both passwords are trimmed before they are compared, so ' abc' and 'abc ' are the same.
  expect(validateNewAndOldPassword(' abc', Map({ oldPassword: 'abc ' }))?.id).toBe(SAME);
  expect(validateNewAndOldPassword('abc', Map({ oldPassword: '' }))).toBeUndefined();
  expect(validateOldAndNewPassword('a', Map({ newPassword: 'a' }))?.id).toBe(SAME);
  // Without a new password there is nothing to compare with, and the old one is accepted at any
  // length.
  expect(validateOldAndNewPassword('a', Map())).toBeUndefined();
});

it.each([
  ['PERSONAL', 'vatCode'],
  ['PRIVATE', 'taxCode'],
])('asks an activity of type %s for the %s only', (activityType, mandatory) => {
  // The validator runs with an empty value for each field, and `filter` keeps the fields that
  // report an error. Exactly one may remain: the VAT code for 'PERSONAL', the tax code for
  // 'PRIVATE'.
  const missing = ['taxCode', 'vatCode'].filter((field) =>
    validateTaxCodeAndVatCode('', Map({ activityType }), {}, field),
  );
  expect(missing).toEqual([mandatory]);
});

// The pattern admits the curly apostrophe but not the plain one. Each dot of the domain needs a
// character on both sides, so 'posta..it' and '.it' fail. Nothing is trimmed beforehand, hence the
// refusal of a leading blank.
it.each([
  ['anna.rossi+casa@posta.it', true],
  ['d’angelo@posta.it', true],
  ["d'angelo@posta.it", false],
  ['anna@posta..it', false],
  ['anna@.it', false],
  [' anna@posta.it', false],
])('knows whether %s is an e-mail address', (email, isValid) => {
  expect(validate(email)).toBe(isValid);
});

it.each([
  ['plain, not left yet', { submitFailed: true }, {}, false],
  ['plain, left', { touched: true }, {}, true],
  [
    'plain, left, but only after a submission',
    { touched: true },
    { errorShouldBeShownOnlyAfterSubmission: true },
    false,
  ],
  [
    'judged by the server, while it is asked',
    { asyncValidating: true, touched: true },
    { shouldAsyncValidateInput: true },
    false,
  ],
  ['judged by the server, with a text', { visited: true }, { shouldAsyncValidateInput: true, value: 'a' }, true],
  ['judged by the server, empty', { visited: true }, { shouldAsyncValidateInput: true, value: ' ' }, false],
])('shows the error of a field: %s', (_, meta, options, isShown) => {
  // Each case is made invalid here, so the outcome depends on the field's state and options alone.
  expect(shouldErrorBeShown({ meta: { ...meta, invalid: true }, ...options })).toBe(isShown);
});
