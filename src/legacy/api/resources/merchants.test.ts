/*
 * Checks how a merchant's public profile is decoded and mapped. The shared merchant has few of the
 * optional fields, so the first test shows what the mapper fills in. The others cover the two
 * places where a service may be written and the values that make the decoder refuse the profile,
 * seen as undefined.
 */
import { makeGetMerchantDecoder, makeGetMerchantMapper } from './merchants';
import { readAnswer } from './shared/readAnswer';

const stat = (rating: number) => ({ percentage: 0, rating, reviews: 0 });
/**
 * The ratings are out of order, 3, 5, 4, so that sorting can be seen. `added` inside `badges` is
 * kept because that object is read with `map`.
 */
const merchant = {
  activityYears: 0,
  badges: { topPro: [{ type: 'YEAR', year: 2026 }], added: 1 },
  galleryImages: [],
  id: 104,
  links: { tarvelino: 'https://www.tarvelino.it/professionisti/rossi' },
  locality: { latitude: 45, longitude: 7 },
  name: 'Idraulica Rossi',
  prospect: false,
  rating: { average: 4, reviewsCount: 3, stats: [stat(3), stat(5), stat(4)] },
  slug: 'rossi',
  topPro: true,
  uuid: 'merchant-104',
  verified: true,
};

const read = (change: object) =>
  readAnswer(makeGetMerchantDecoder(), makeGetMerchantMapper(), { ...merchant, ...change });

it('gives a merchant about whom little is known all that screens look into', () => {
  // The outer `added` disappears because the merchant itself is read with `strict`. An empty
  // `userUuid` becomes null.
  expect(read({ added: 1, userUuid: '' })).toEqual({
    ...merchant,
    certifiedTags: [],
    id: '104',
    interview: {},
    profileImage: {},
    rating: { ...merchant.rating, stats: [stat(5), stat(4), stat(3)] },
    reviews: {},
    tags: [],
    userUuid: null,
  });
});

it('finds the service of a merchant in one place, wherever the server wrote it', () => {
  const workingDistance = { target: 'country' };
  const incentive = { name: 'bonus-casa', percentage: 50, uuid: 'incentive-1' };
  const outer = { id: 1, name: 'Idraulico', uuid: 'tag-1', workingDistance };
  // The first service stands directly in the entry, with null for its hires; the second has its
  // own `tag`, whose id and name win over the outer ones.
  const tags = [
    { ...outer, hiresCount: null },
    {
      ...outer,
      governmentIncentives: [incentive, { ...incentive, name: 'bonus-verde' }],
      hiresCount: 7,
      tag: { id: 2, name: 'Caldaie', uuid: 'tag-2' },
    },
  ];
  // Incentives stay on the level where they were written, and the other level gets an empty list.
  // The mapper doesn't touch their names, so 'unknown' comes from the incentive codec.
  expect(read({ tags })?.tags).toEqual([
    {
      governmentIncentives: [],
      hiresCount: 0,
      tag: { governmentIncentives: [], id: '1', name: 'Idraulico', uuid: 'tag-1' },
      workingDistance,
    },
    {
      governmentIncentives: [incentive, { ...incentive, name: 'unknown' }],
      hiresCount: 7,
      tag: { governmentIncentives: [], id: '2', name: 'Caldaie', uuid: 'tag-2' },
      workingDistance,
    },
  ]);
});

it.each([
  ['no years of activity', { activityYears: undefined }],
  ['null for a missing description', { description: null }],
  ['an unknown distance', { maximumWorkingDistance: '15' }],
])('refuses a merchant with %s', (_, change) => {
  expect(read(change)).toBeUndefined();
});
