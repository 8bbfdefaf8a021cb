/*
 * Checks the demo data for being repeatable and consistent in itself. One state, built for a fixed
 * moment, is shared by the tests, which read it and change nothing. Most checks collect the
 * records that break a rule and compare them with an empty list, so that a failure prints the
 * offending records. Whoever adds demo data learns here of dangling ids, dates out of order, texts
 * that are too short and repeated uuids.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createState } from './createState.ts';
import { demoAccounts } from './demoAccounts.ts';

const now = '2027-03-10T09:00:00.000Z';
const state = createState({ now });

test('a fixed start gives the same records', () => {
  // clockOffset may differ between two calls even for the same start, so the first state's value
  // is put in its place before comparing everything else.
  const { clockOffset: _, ...again } = createState({ now });
  assert.deepEqual({ ...again, clockOffset: state.clockOffset }, state);
});

test('whatever a record names exists', () => {
  const idsOf = (entities: readonly { id: number }[]) => new Set(entities.map(({ id }) => id));
  // The names on the left match the lists by position, so both must keep the same order.
  const [users, merchants, tags, requests, quotes] = [
    idsOf(state.users),
    idsOf(state.merchants),
    idsOf(state.tags),
    idsOf(state.requests),
    idsOf(state.quotes),
  ];
  const files = new Set(state.files.map(({ key }) => key));
  // Gathers whole records whose ids lead nowhere and, from the last part, bare file keys that no
  // stored file has. A review may do without a quote, so its quoteId is checked just when there is
  // one.
  const missing = [
    ...state.merchants.filter(({ userId }) => !users.has(userId)),
    ...state.preferences.filter(({ merchantId, tagId }) => !merchants.has(merchantId) || !tags.has(tagId)),
    ...state.requests.filter(({ customerId, tagId }) => !users.has(customerId) || !tags.has(tagId)),
    ...state.requestViews.filter(({ requestId, merchantId }) => !requests.has(requestId) || !merchants.has(merchantId)),
    ...state.quotes.filter(({ requestId, merchantId }) => !requests.has(requestId) || !merchants.has(merchantId)),
    ...state.messages.filter(({ quoteId, senderId }) => !quotes.has(quoteId) || !users.has(senderId)),
    ...state.reviews.filter(
      ({ merchantId, quoteId }) => !merchants.has(merchantId) || (quoteId && !quotes.has(quoteId)),
    ),
    ...[
      ...state.merchants.flatMap(({ profileImage, galleryImages, verificationDocuments }) => [
        ...(profileImage === null ? [] : [profileImage]),
        ...galleryImages,
        ...verificationDocuments,
      ]),
      ...state.messages.flatMap(({ attachments }) => attachments),
      ...state.quoteTemplates.flatMap(({ attachments }) => attachments),
      ...state.requests.flatMap(({ attachments }) => attachments.files),
      ...state.categories.map(({ image }) => image),
    ].filter((key) => !files.has(key)),
  ];
  assert.deepEqual(missing, []);
});

test('nothing has happened yet that is still to come', () => {
  const moments = [
    ...state.requests.flatMap(({ createdAt, statusChangedAt }) => [createdAt, statusChangedAt]),
    ...state.messages.flatMap(({ createdAt, seenAt }) => [createdAt, seenAt ?? '']),
    ...state.reviews.map(({ createdAt }) => createdAt),
  ];
  // The moments are compared as strings, which follows time as long as all are UTC in the same ISO
  // form. A moment equal to now is allowed.
  assert.deepEqual(
    moments.filter((moment) => moment > now),
    [],
  );
});

test('what somebody asks for is due after that', () => {
  // Requests without a date are left out. For the others a date equal to the creation passes, and
  // anything earlier is reported.
  const early = state.requests.filter(({ createdAt, schedule }) => schedule.date !== null && schedule.date < createdAt);
  assert.deepEqual(early, []);
});

test('the app would have let people write all this', () => {
  // 60 characters are enough and 59 are not; null means nothing was written and passes.
  const isTooShort = (text: string | null) => text !== null && text.length < 60;
  // Each answer of an interview is held to the same length as the description. A merchant without
  // an interview is judged by the description alone.
  assert.deepEqual(
    state.merchants.flatMap(({ description, interview }) =>
      [description, ...Object.values(interview ?? {})].filter(isTooShort),
    ),
    [],
  );
  // A message may lack a text if it has an attachment, and the other way round, but not both.
  assert.deepEqual(
    state.messages.filter(({ attachments, body }) => attachments.length === 0 && !body),
    [],
  );
});

test('every uuid and address is somebody’s alone', () => {
  // Goes through every list of the state, passing over values that aren't lists and entities
  // without a uuid. The uuids land in one heap, so a merchant and a quote may not share one
  // either.
  const uuids = Object.values(state).flatMap((list) =>
    Array.isArray(list) ? list.flatMap((entity) => ('uuid' in entity ? [entity.uuid] : [])) : [],
  );
  assert.equal(new Set(uuids).size, uuids.length);
  // Exactly one user per demo address: none would leave a demo account without its user, and two
  // would make a lookup by address ambiguous.
  assert.ok(demoAccounts.every(({ email }) => state.users.filter((user) => user.email === email).length === 1));
});
