/*
 * Covers the validators from two sides. The phone verdicts are judged on made-up answers, without
 * a store; the email check runs through a real store down to a fake of the HTTP layer, which
 * records what is sent. The phone pattern and the checkbox rule are plain calls.
 */
import { Map } from 'immutable';
import { httpFake } from '@/device/http/fake';
import { MANDATORY_FIELD_ERROR, VALIDATION_NETWORK_ERROR } from '../../../constants/fieldErrors';
import { createStore } from '../../../model/createStore';
import { COUNTRY_SET } from '../../../model/slices/config';
import { asyncValidateEmail, asyncValidatePhone } from './asyncValidators';
import { FORMAT_PHONE_PATTERN, PHONE_INVALID_ERROR, PHONE_TYPE_INVALID_ERROR } from './phones';
import { validateEmail, validatePhone } from './serverValidation';
import { validateRequiredCheckbox } from './validateRequiredCheckbox';

/**
 * Stands for an error from an earlier check. On `phoneNumber` the new verdict has to replace or
 * remove it; on `vatCode`, which isn't being judged, it has to survive.
 */
const stale = { id: 'global.forms.errors.invalidUrl' };
const asyncErrors = Map({ phoneNumber: stale, vatCode: stale });

const judge = (payload: unknown, phoneType?: 'FIXED_LINE' | 'MOBILE') =>
  asyncValidatePhone({
    // The request succeeds each time, so the outcome rests on the payload and the wanted type
    // alone.
    action: async () => ({ ok: true, payload }),
    asyncErrors,
    fieldName: 'phoneNumber',
    phoneType,
    value: '333',
  });

// The columns are the type in the answer, the type wanted and the error expected. UNKNOWN fails
// even where no type is wanted.
test.each([
  ['FIXED_LINE', undefined, undefined],
  ['MOBILE', undefined, undefined],
  ['UNKNOWN', undefined, PHONE_TYPE_INVALID_ERROR],
  ['FIXED_LINE', 'MOBILE', PHONE_TYPE_INVALID_ERROR],
  ['MOBILE', 'MOBILE', undefined],
] as const)('a number of type %s where %s is wanted', async (type, wanted, error) => {
  expect(await judge({ status: 'ok', type }, wanted)).toEqual({
    ...(error && { phoneNumber: error }),
    vatCode: stale,
  });
});

test('an answer that says nothing good of a number makes it invalid', async () => {
  // The last payload shows that a wanted kind of number doesn't make up for a bad status.
  for (const payload of [undefined, 'ok', { status: 'invalid', type: 'MOBILE' }]) {
    expect(await judge(payload)).toMatchObject({ phoneNumber: PHONE_INVALID_ERROR });
  }
});

test('the server is asked without a token about the trimmed text, and not about an empty one', async () => {
  const store = createStore({ appName: 'Test' });
  store.dispatch({ payload: { country: 'IT' }, type: COUNTRY_SET });
  const sent: unknown[] = [];
  httpFake.answer = ({ body, headers, method, url }) => {
    // The last entry tells whether an Authorization header was sent at all, whatever it holds.
    sent.push([method, url.split('/api/v1/')[1], JSON.parse(String(body)), 'Authorization' in (headers ?? {})]);
    // Lets the text choose the outcome: an address that contains 422 is answered with that status.
    return { body: { status: 'ok' }, status: String(body).includes('422') ? 422 : 200 };
  };
  const check = (value: string) =>
    asyncValidateEmail({ action: (email) => store.dispatch(validateEmail(email)), value });

  expect(await check(' a@b.it ')).toEqual({});
  // Blanks trim down to an empty text, which gives back the errors passed in; here there were
  // none.
  expect(await check(' \n ')).toEqual({});
  // Any answer that isn't ok counts as a network error, not as an invalid address.
  expect(await check('422')).toEqual({ email: VALIDATION_NETWORK_ERROR });
  await store.dispatch(validatePhone('333'));
  // Four calls but three requests: the blank text never reached the server.
  expect(sent).toEqual([
    ['POST', 'validate/email-address', { emailAddress: 'a@b.it' }, false],
    ['POST', 'validate/email-address', { emailAddress: '422' }, false],
    ['POST', 'validate/phone-number', { phoneNumber: '333' }, false],
  ]);
});

test('a number falls into prefix, two groups of three digits, and the rest', () => {
  const groups = (text: string) => FORMAT_PHONE_PATTERN.exec(text)?.slice(1);
  expect(groups('+393331234567')).toEqual(['+39', '333', '123', '4567']);
  expect(groups('3331234567')).toEqual([undefined, '333', '123', '4567']);
  // Six digits fill both groups of three and leave nothing for the rest, which needs at least one.
  expect(groups('333123')).toBeUndefined();
});

test('only true counts as consent', () => {
  expect(validateRequiredCheckbox(true)).toBeUndefined();
  for (const value of [false, undefined, 'true']) expect(validateRequiredCheckbox(value)).toBe(MANDATORY_FIELD_ERROR);
});
