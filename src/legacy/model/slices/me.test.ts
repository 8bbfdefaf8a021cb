/*
 * Checks the user reducer by applying single actions to one fixed user and comparing the result as
 * plain objects. The helpers start from that same user each time, so no test depends on another.
 * The last test covers a missing user and a user without merchants.
 */
import { fromJS, List } from 'immutable';
import { meReducer } from './me';
import type { Me } from './meRecord';

const gallery = [{ path: 'a.png' }, { path: 'b.png' }];
/**
 * fromJS converts the nested objects and arrays as well, which the reducer needs for its Map and
 * List calls. The merchant has neither a profile image nor verification counters, and later tests
 * rely on that.
 */
const me = fromJS({
  id: '1',
  merchants: [{ galleryImages: gallery, id: '7', phone: { number: '06' }, verificationDocuments: [] }],
  wallet: { autorecharge: { canActivate: true }, credits: 10, insolvent: true },
}) as unknown as Me;

const after = (type: string, payload?: unknown) => meReducer(me, { type, payload })?.toJS();
/**
 * Looks at the first merchant, the only one in the fixture.
 */
const merchantAfter = (type: string, payload?: unknown) => after(type, payload)?.merchants[0];

const purchase = { credits: 50, paymentMethod: 'STRIPE', price: { full: 99 } };

it.each([
  ['by bank transfer nothing changes', { ...purchase, flat: true, paymentMethod: 'BANK_TRANSFER' }, {}],
  ['credits are added and the debt is gone', purchase, { credits: 60, insolvent: false }],
  [
    'a flat rate leaves the credits',
    { ...purchase, flat: true, flatExpiresAt: '2030' },
    { flatExpiresAt: '2030', hasActiveFlat: true },
  ],
  [
    'an automatic recharge is switched on',
    { ...purchase, autorecharge: true },
    { autorecharge: { active: true, canActivate: false, ...purchase }, credits: 60, insolvent: false },
  ],
])('after a purchase: %s', (_, transaction, changed) => {
  // The expected wallet is the starting one with the changes laid over it, so fields that should
  // stay are checked too. For the plain purchase, 10 held and 50 bought give 60.
  expect(after('TRANSACTION_CREATED', transaction)?.wallet).toEqual({ ...me.get('wallet')?.toJS(), ...changed });
});

const category = 'merchant_gallery_images';
/**
 * Spread into the payloads below, each of which adds the oldPath that picks the upload to replace.
 */
const picture = { category, newPath: 'stored.png', urls: { source: 'https://x' } };
const stored = { path: 'stored.png', pending: false, persisted: true, urls: picture.urls };

// An unknown oldPath and a category outside the profile both leave the gallery as it was. The
// removed paths come once as a List and once as an array, since the reducer accepts any iterable.
it.each([
  ['UPLOAD_CREATED_OPTIMISTIC', { category, upload: fromJS({ path: 'c.png' }) }, [...gallery, { path: 'c.png' }]],
  ['UPLOAD_PERSISTED', { ...picture, oldPath: 'b.png' }, [gallery[0], stored]],
  ['UPLOAD_PERSISTED', { ...picture, oldPath: 'unknown' }, gallery],
  ['UPLOADS_REMOVED', { category, paths: List(['a.png']) }, [gallery[1]]],
  ['UPLOADS_REMOVED', { category: 'message', paths: ['a.png'] }, gallery],
])('%s changes the gallery', (type, payload, expected) => {
  expect(merchantAfter(type, payload)?.galleryImages).toEqual(expected);
});

it('takes the profile picture whatever its path, and keeps it', () => {
  // No upload has the path any. A profile image is a single field, so its oldPath isn't compared.
  const profile = { ...picture, category: 'merchant_profile_image', oldPath: 'any' };
  expect(merchantAfter('UPLOAD_PERSISTED', profile)?.profileImage).toEqual(stored);
  // An empty action type matches no handler and so yields the starting merchant for comparison.
  expect(merchantAfter('UPLOADS_REMOVED', { category: profile.category, paths: ['any'] })).toEqual(merchantAfter(''));
});

// The fixture has no verificationCounters, so the count must start from 0 and the missing map must
// be created.
it('counts a verified phone, also the first one', () => {
  expect(merchantAfter('MERCHANT_PHONE_VERIFIED')).toMatchObject({
    phone: { number: '06', verificationStatus: 'VERIFIED' },
    verificationCounters: { phone: 1 },
  });
});

it('merges updates deeply', () => {
  // The phone's number survives beside the new type; a shallow merge would have lost it.
  expect(merchantAfter('MERCHANT_UPDATED', { updates: { phone: { type: 'MOBILE' } } })?.phone).toEqual({
    number: '06',
    type: 'MOBILE',
  });
  expect(after('ME_UPDATED_OPTIMISTIC', { updates: { wallet: { credits: 1 } } })?.wallet).toMatchObject({
    credits: 1,
    insolvent: true,
  });
});

it('stamps the feedback on a user without any', () => {
  // The touchpoint gets the suffix At to form the key. The time itself varies, so only its form is
  // matched.
  expect(after('ME_APP_FEEDBACK_LEFT', { touchpoint: 'leaveAReview' })?.analytics).toEqual({
    mobileAppReview: { leaveAReviewAt: expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d/) },
  });
});

it('changes nothing without a user or without a merchant', () => {
  const customer = me.set('merchants', List());
  for (const [type, payload] of [
    ['TRANSACTION_CREATED', purchase],
    ['UPLOAD_PERSISTED', { ...picture, oldPath: 'b.png' }],
    ['MERCHANT_PHONE_VERIFIED'],
    ['MERCHANT_UPDATED', { updates: {} }],
  ] as const) {
    expect(meReducer(null, { type, payload })).toBeNull();
    // toBe demands the very same object, not an equal copy. A purchase is left out because it
    // changes the wallet, which a user without merchants has too.
    if (type !== 'TRANSACTION_CREATED') expect(meReducer(customer, { type, payload })).toBe(customer);
  }
});
