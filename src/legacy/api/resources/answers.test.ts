/*
 * Holds the decoders of several resources to what they may let through. The first table expects an
 * answer back whole, only turned into immutable collections; the second expects a refusal. Only
 * decoders run here, no mappers.
 */
import { fromJS } from 'immutable';
import { isRight, right } from '@/services/codecs/either';
import type { t } from '@/services/codecs/t';
import { makeGetCreditPacksDecoder } from './creditPacks';
import { makeGetGeocoderAutocompleteDecoder } from './geocoder';
import { makeGetMerchantPotentialDecoder } from './merchantPotential';
import { makeGetPresenceDecoder } from './presence';
import { makeCreateUploadDecoder } from './uploads';

const amount = { grossAmount: 12200, netAmount: 10000, vatAmount: 2200 };
/**
 * Has no `appleAppStoreProductId`: the decoder must accept that as well as a null one.
 */
const pack = {
  autorecharge: true,
  bestSeller: false,
  createdAt: null,
  credits: 100,
  flat: false,
  flatExpiresAt: null,
  id: 'pack-1',
  name: '100 crediti',
  price: { discountAmount: 0, discountPercentage: 0, discounted: amount, full: amount },
  promo: false,
  promoExpiresAt: null,
};
/**
 * `urls` may lack some sizes but not `source`; with `m` alone the upload is refused below.
 */
const upload = {
  mimeType: 'image/png',
  name: 'tubo.png',
  path: 'message/1/tubo.png',
  size: 1200,
  urls: { m: 'https://assets.example/m', source: 'https://assets.example/tubo.png' },
};
const place = { addressType: 'locality', fullAddress: 'Torino', latitude: 45.07, longitude: 7.69 };

/**
 * The answer is `unknown`, so that the tables can also hold malformed ones.
 */
type Case = [name: string, decoder: t.Decoder<unknown, unknown>, answer: unknown];

it.each<Case>([
  ['a pack that no app store sells', makeGetCreditPacksDecoder(), [pack]],
  ['a pack with an open store product', makeGetCreditPacksDecoder(), [{ ...pack, appleAppStoreProductId: null }]],
  ['an upload in some of the sizes', makeCreateUploadDecoder(), upload],
  ['an address that nobody knows', makeGetGeocoderAutocompleteDecoder(), { requestId: 'lookup-1', results: [] }],
])('keeps %s as it came', (_, decoder, answer) => {
  // `fromJS` builds the same Lists and Maps that the decoders give, so equality shows that no
  // value was changed on the way.
  expect(decoder.decode(answer)).toEqual(right(fromJS(answer)));
});

// `createdAt` may be null, as in the pack above, but not missing.
it.each<Case>([
  ['a pack without a creation date', makeGetCreditPacksDecoder(), [{ ...pack, createdAt: undefined }]],
  ['an upload that can be read nowhere', makeCreateUploadDecoder(), { ...upload, urls: { m: upload.urls.m } }],
  ['an upload of another type', makeCreateUploadDecoder(), { ...upload, mimeType: 'image/tiff' }],
  [
    'an address of an unknown kind',
    makeGetGeocoderAutocompleteDecoder(),
    { requestId: 'lookup-1', results: [{ ...place, addressType: 'planet' }] },
  ],
  ['an unknown presence', makeGetPresenceDecoder(), [{ status: 'away', userUuid: 'user-1' }]],
  [
    'an unknown figure',
    makeGetMerchantPotentialDecoder(),
    { location: 'Torino', service: 'Idraulico', type: 'rating', value: 5 },
  ],
])('refuses %s', (_, decoder, answer) => {
  // Only the refusal is checked, not its reason, so a new case should be wrong in a single detail.
  expect(isRight(decoder.decode(answer))).toBe(false);
});
