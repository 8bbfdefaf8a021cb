/*
 * Passes answers about the logged-in user through the decoder and then the mapper of `./me`. The
 * samples hold little more than the decoder demands, and each test adds or spoils fields to show
 * what is filled in, cleaned or refused. A refused answer reads as undefined.
 */
import { isRight } from '@/services/codecs/either';
import { makeGetMeDecoder, makeGetMeMapper } from './me';

/**
 * `source` is the only size given, and that is enough for an image.
 */
const picture = { mimeType: 'image/png', name: 'a.png', path: 'a/a.png', urls: { source: 'https://assets.example/a' } };
const merchant = {
  id: 7,
  uuid: 'merchant-7',
  name: 'Idraulica Rossi',
  dashboardVersion: 1,
  galleryImages: [],
  links: { tarvelino: 'https://www.tarvelino.it/professionisti/rossi' },
  locality: { latitude: 45, longitude: 7, province: { shortName: 'TO' } },
  services: [{ id: 3, name: 'Idraulico' }],
  verificationDocuments: [],
  verificationProcess: { status: 'PENDING' },
};
/**
 * A customer: no merchant and no wallet, which is a valid answer.
 */
const user = { id: 1, uuid: 'user-1', email: 'a@b.example', name: 'Anna', surname: 'Rossi', roles: [], merchants: [] };

const read = (answer: object) => {
  const me = makeGetMeDecoder().decode(answer);
  return isRight(me) ? makeGetMeMapper()(me.right).toJS() : undefined;
};
/**
 * Gives the merchant as mapped, or undefined when the change makes the decoder refuse the user.
 */
const readMerchant = (change: object) => read({ ...user, merchants: [{ ...merchant, ...change }] })?.merchants[0];

it('gives a customer what later actions of the store write into', () => {
  // `added` is dropped and the number in `id` becomes a string.
  expect(read({ ...user, added: 1 })).toEqual({ ...user, analytics: { mobileAppReview: {} }, id: '1' });
});

it('fills in what a new merchant lacks', () => {
  expect(readMerchant({})).toEqual({
    ...merchant,
    description: '',
    features: [],
    id: '7',
    locality: { ...merchant.locality, address: '' },
    services: [{ id: '3', name: 'Idraulico' }],
    verificationCounters: { fiscalIdentifier: 0, phone: 0 },
  });
});

it('cleans what a merchant has entered', () => {
  // This type is not among those the app shows, so the image is expected back without its
  // `mimeType`.
  const image = { ...picture, mimeType: 'image/heic' };
  const { mimeType: _, ...imageWithoutType } = image;
  // Blank lines in the description shrink to one, line breaks in the address to a single space.
  // Answers missing from the interview become empty strings.
  expect(
    readMerchant({
      activityYears: 0,
      description: ' Salve\n\n \nLavoro bene ',
      directRequestPauseExpirationDate: null,
      features: ['MERCHANT_INBOX', 'OTHER'],
      galleryImages: [picture, image],
      interview: { first: ' ', second: 'Sì ' },
      locality: { ...merchant.locality, address: 'Via Po 1\n\nTorino' },
    }),
  ).toMatchObject({
    description: 'Salve\n\nLavoro bene',
    directRequestPauseExpirationDate: null,
    features: ['MERCHANT_INBOX'],
    galleryImages: [picture, imageWithoutType],
    interview: { first: '', second: 'Sì', third: '', fourth: '', fifth: '' },
    locality: { address: 'Via Po 1 Torino' },
  });
  // Needs a check of its own, because `toMatchObject` says nothing about fields that it isn't
  // given.
  expect(readMerchant({ activityYears: 0 })).not.toHaveProperty('activityYears');
});

// A distance must be one of the listed steps, and 15 is not. One refused merchant refuses the
// whole user.
it.each([
  ['an unknown distance', { maximumWorkingDistance: '15' }],
  ['no page on the marketplace', { links: {} }],
  ['an image that can be read nowhere', { profileImage: { ...picture, urls: {} } }],
])('refuses a merchant with %s', (_, change) => {
  expect(readMerchant(change)).toBeUndefined();
});
