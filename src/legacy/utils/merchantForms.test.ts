/*
 * Exercises the conversions between a merchant's record and the forms that edit it, in both
 * directions, along with the checks on phone, verification and public profile. Literals are turned
 * into nested Immutable maps, the shape that the tested functions read through `get` and `getIn`.
 * Whole results are compared where a surplus member would matter, and partial ones where only some
 * members are of interest.
 */
import { fromJS, type Map } from 'immutable';
import {
  mapActivityCompanyFormValuesToMerchant,
  mapFormValuesToMe,
  mapMerchantToLocationFormValues,
  mapMerchantToProfessionalInfoFormValues,
  mapSocialAndWebFormValuesToMerchant,
} from './merchantForms';
import { canBeVerified, isRejected } from './merchantPhone';
import { getReviewUrl } from './merchantProfile';
import { doesMerchantNeedVerification, isMerchantVerificationAlertMode } from './merchantVerification';

/**
 * `fromJS` converts deeply: nested objects become Maps that `getIn` can walk, and arrays such as
 * the signup's `services` become Lists.
 */
const record = (values: object) => fromJS(values) as Map<string, unknown>;

it('fills the professional form of a merchant who has told little', () => {
  // There is no activity type here, so the default has to fill in; 0 years must stay the number 0.
  const merchant = record({ activityYears: 0, name: 'Idea', phone: { number: '333' } });
  expect(mapMerchantToProfessionalInfoFormValues({ defaultActivityType: 'PERSONAL', merchant })).toMatchObject({
    activityName: 'Idea',
    activityType: 'PERSONAL',
    activityYears: 0,
    phoneNumber: '333',
  });
});

it('fills the location form, with the shorter address where there is no full one', () => {
  // The empty full address is falsy and gives way to the shorter one. A longitude of 0 is a real
  // coordinate and must come out as '0', not as a blank.
  const locality = { address: 'Via Roma 1', fullAddress: '', latitude: 45.5, longitude: 0 };
  expect(mapMerchantToLocationFormValues(record({ locality, maximumWorkingDistance: '20' }))).toEqual({
    activityAddress: 'Via Roma 1',
    geocodeValidity: 'VALID',
    lat: '45.5',
    lng: '0',
    maximumWorkingDistance: '20',
  });
  expect(mapMerchantToLocationFormValues(record({}))).toMatchObject({ lat: '', lng: '' });
});

it('sends unknown years of activity as null', () => {
  expect(mapActivityCompanyFormValuesToMerchant(record({ activityYears: '' })).activityYears).toBeNull();
  expect(mapActivityCompanyFormValuesToMerchant(record({ activityYears: '12' })).activityYears).toBe(12);
});

it('sends the links that were entered, each with a protocol', () => {
  // The link of blanks is dropped, the text with a protocol further on stays untouched, and only
  // the bare address gains one.
  const values = record({ facebook: 'www.f.it/a', linkedin: ' ', other: 'see https://o.it', website: 'http://w.it' });
  expect(mapSocialAndWebFormValuesToMerchant(values).links).toEqual({
    facebook: 'http://www.f.it/a',
    other: 'see https://o.it',
    website: 'http://w.it',
  });
});

it('makes the body of a signup, without coordinates that nobody entered', () => {
  const values = record({
    activityAddress: 'Roma',
    activityName: 'Idea',
    email: ' a@b.it ',
    lat: '',
    lng: '12.5',
    maximumWorkingDistance: '20',
    name: 'Anna',
    password: ' secret ',
    phoneNumber: '333',
    services: [{ id: '12' }, { id: '7' }],
    surname: 'Rossi',
  });
  // `toStrictEqual` also fails on members that are present but undefined, so the blank `lat` must
  // leave no `latitude` key at all. The e-mail is trimmed while the password keeps its blanks.
  expect(mapFormValuesToMe(values, { requestId: '1' })).toStrictEqual({
    email: 'a@b.it',
    merchant: {
      locality: { fullAddress: 'Roma', longitude: 12.5 },
      maximumWorkingDistance: '20',
      name: 'Idea',
      phone: { number: '333' },
      taxonomy: { services: [12, 7] },
    },
    name: 'Anna',
    password: ' secret ',
    requestId: '1',
    surname: 'Rossi',
  });
});

it('asks for verification insistently only while something that was counted is open', () => {
  // Both counters are above zero, but the phone is verified and a pending process counts as
  // settled, so nothing is open.
  const merchant = {
    phone: { verificationStatus: 'VERIFIED' },
    verificationCounters: { fiscalIdentifier: 2, phone: 1 },
    verificationProcess: { status: 'PENDING' },
  };
  expect(isMerchantVerificationAlertMode(record(merchant))).toBe(false);
  expect(doesMerchantNeedVerification(record(merchant))).toBe(false);
  // Invalid data opens the fiscal identifier again, and its counter of 2 raises the alert; the
  // phone adds nothing.
  const refused = record({ ...merchant, verificationProcess: { status: 'INVALID_DATA' } });
  expect(isMerchantVerificationAlertMode(refused)).toBe(true);
  expect(doesMerchantNeedVerification(record({}))).toBe(true);
});

it('knows which phones can be verified', () => {
  expect(canBeVerified(record({ type: 'MOBILE', verificationStatus: 'PENDING' }))).toBe(true);
  expect(canBeVerified(record({ type: 'TOLL_FREE' }))).toBe(false);
  // An unknown type counts as rejected even while the status is still pending.
  expect(isRejected(record({ type: 'UNKNOWN', verificationStatus: 'PENDING' }))).toBe(true);
});

it('leads reviewers to the public profile', () => {
  const review = (tarvelino?: string) => getReviewUrl(record({ links: { tarvelino } }));
  expect(review('https://a.it/p?x=1')).toBe('https://a.it/p?x=1&leaveReview=1');
  expect(review()).toBe('');
});
