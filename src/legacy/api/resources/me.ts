/*
 * Reads the account of the logged-in user and declares the routes that fetch and change it. An
 * answer first passes the decoder, whose `strict` records drop fields they don't name and refuse
 * the answer when a required one is missing or wrong. The mapper then turns numeric ids into
 * strings, cleans the texts and fills gaps. It counts on the decoder having run, so a new field
 * has to be named in the record before the mapper can touch it.
 */
import { list, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { nullable, oneOf, optional, union } from '@/services/codecs/unions';
import { Map } from '@/services/collections/immutable';
import { mimeTypes } from '../../model/entities/uploads/fileTypes';
import { nl2s, trim } from '../../utils/text';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';
import { keepKnownFlags, knownMerchantFeatureFlags } from '../knownFeatures';
import { uploadUrls } from './shared/uploadCodecs';

/**
 * A role outside these three refuses the whole user, in both decoders below.
 */
const roles = list(oneOf('BACKOFFICE_OPERATOR', 'CUSTOMER', 'MERCHANT'));

const upload = { mimeType: t.string, name: t.string, path: t.string };
const imageRecord = strict({ ...upload, urls: uploadUrls });
/**
 * A document needs only its `source`, whereas images take the addresses described by `uploadUrls`.
 */
const documentRecord = strict({ ...upload, urls: strict({ source: t.string }) });

/**
 * What is not `optional` must be there, or the whole user is refused. `features` takes plain
 * strings on purpose of tolerance: an unknown flag passes here and is filtered out in
 * `toMerchant`, while an unknown value in a `oneOf` field refuses the answer.
 */
const merchantRecord = strict({
  id: t.number,
  uuid: t.string,
  name: t.string,
  activityType: optional(oneOf('PERSONAL', 'PRIVATE')),
  activityYears: optional(t.number),
  companyGroup: optional(t.string),
  dashboardVersion: union(t.literal(0), t.literal(1)),
  description: optional(t.string),
  directRequestPauseExpirationDate: optional(nullable(t.string)),
  features: optional(list(t.string)),
  firstQuote: optional(t.boolean),
  galleryImages: list(imageRecord),
  profileImage: optional(imageRecord),
  interview: optional(
    strict({
      first: optional(t.string),
      second: optional(t.string),
      third: optional(t.string),
      fourth: optional(t.string),
      fifth: optional(t.string),
    }),
  ),
  links: strict({
    tarvelino: t.string,
    facebook: optional(t.string),
    linkedin: optional(t.string),
    website: optional(t.string),
  }),
  locality: strict({
    address: optional(t.string),
    city: optional(t.string),
    latitude: t.number,
    longitude: t.number,
    province: strict({ shortName: t.string }),
  }),
  maximumWorkingDistance: optional(oneOf('5', '10', '20', '50', '100', '200', '300', 'unlimited')),
  phone: optional(
    strict({
      number: t.string,
      type: oneOf('LANDLINE', 'MOBILE', 'TOLL_FREE', 'UNKNOWN'),
      validationStatus: oneOf('INVALID', 'PENDING', 'VALID'),
      verificationStatus: oneOf('PENDING', 'REJECTED', 'VERIFIED'),
    }),
  ),
  rating: optional(strict({ average: t.number, reviewsCount: t.number })),
  services: list(strict({ id: t.number, name: t.string })),
  taxCode: optional(t.string),
  vatCode: optional(t.string),
  verificationCounters: optional(strict({ fiscalIdentifier: t.number, phone: t.number })),
  verificationDocuments: list(documentRecord),
  verificationProcess: strict({
    status: oneOf('INVALID_DATA', 'MISSING_INFO', 'PENDING', 'VERIFIED', 'WAITING_FOR_INFO'),
  }),
});

const amount = strict({ grossAmount: t.number, netAmount: t.number, vatAmount: t.number });

/**
 * The mapper leaves the wallet as it is decoded, so its optional fields may be missing for whoever
 * reads it.
 */
const walletRecord = strict({
  credits: t.number,
  creditsInCents: t.number,
  hasActiveFlat: t.boolean,
  flatExpiresAt: optional(t.string),
  hasPaid: t.boolean,
  insolvent: optional(t.boolean),
  autorecharge: strict({
    canActivate: t.boolean,
    active: optional(t.boolean),
    credits: optional(t.number),
    paymentMethod: optional(oneOf('PAYPAL', 'STRIPE')),
    price: optional(
      strict({ discountAmount: t.number, discountPercentage: t.number, full: amount, discounted: amount }),
    ),
  }),
});

/**
 * `mobileAppReview` is required once `analytics` is there, while both of its dates may be missing.
 * The mapper's default has the same shape.
 */
const analyticsRecord = strict({
  mobileAppReview: strict({ leaveAReviewAt: optional(t.string), requestMakerAt: optional(t.string) }),
});

/** The logged-in user, with the merchant's profile and wallet where there are any. */
export const makeGetMeDecoder = () =>
  strict({
    id: t.number,
    uuid: t.string,
    email: t.string,
    name: t.string,
    surname: t.string,
    roles,
    impersonated: optional(t.boolean),
    passwordChangedAt: optional(t.string),
    analytics: optional(analyticsRecord),
    merchants: list(merchantRecord),
    wallet: optional(walletRecord),
  });

/** Of a type that the app can't show nothing is kept. */
const keepKnownType = (mimeType: string) => Object.values(mimeTypes).find((known) => known === mimeType);

/**
 * Each function gets the decoded value of its field, and what it returns takes its place. It also
 * runs for a missing field, which is how defaults get in, and a result of undefined leaves the
 * field out. Fields not named here pass through unchanged.
 */
const toMerchant = (merchant: t.TypeOf<typeof merchantRecord>) =>
  changeFields(merchant, {
    // Zero years count as not given: 0 becomes undefined, and the merchant ends up without the
    // field. 3 stays 3.
    activityYears: (years) => years || undefined,
    description: trim,
    features: keepKnownFlags(knownMerchantFeatureFlags),
    // An image of an unknown type, such as 'image/heic', stays in the gallery and loses only its
    // `mimeType`.
    galleryImages: (images) => images.map((image) => changeFields(image, { mimeType: keepKnownType })),
    id: String,
    // The interview may be missing, and then there is no record to change. Once there is one, all
    // five answers come out as strings: ' ' and a missing answer both become ''.
    interview: (interview) =>
      interview && changeFields(interview, { first: trim, second: trim, third: trim, fourth: trim, fifth: trim }),
    // Needs no guard, since `locality` is required. 'Via Po 1\n\nTorino' becomes 'Via Po 1
    // Torino', and a missing address becomes ''.
    locality: (locality) => changeFields(locality, { address: nl2s }),
    // Unlike the gallery, this image is optional, hence the guard.
    profileImage: (image) => image && changeFields(image, { mimeType: keepKnownType }),
    // Turns the ids into strings, as with the merchant's own: 3 becomes '3'.
    services: (services) => services.map((service) => changeFields(service, { id: String })),
    // The default steps in only when the counters are missing, so readers find two zeros instead
    // of undefined.
    verificationCounters: (counters = Map({ fiscalIdentifier: 0, phone: 0 })) => counters,
    verificationDocuments: (documents) =>
      documents.map((document) => changeFields(document, { mimeType: keepKnownType })),
  });

/**
 * Takes what `makeGetMeDecoder` lets through. The cast is there because the empty default is a
 * plain `Map` to the type checker, not the record that the decoder yields.
 */
export const makeGetMeMapper = () => (me: t.TypeOf<ReturnType<typeof makeGetMeDecoder>>) =>
  changeFields(me, {
    // Later actions of the store write into it.
    analytics: (analytics = Map({ mobileAppReview: Map() }) as t.TypeOf<typeof analyticsRecord>) => analytics,
    id: String,
    // A user without a merchant keeps an empty list.
    merchants: (merchants) => merchants.map(toMerchant),
  });

/**
 * The short form of the user, for `GET_API`: no `id`, merchants or wallet, and no mapper after it.
 * Code that needs those has to use `GET`.
 */
export const makeGetMeApiDecoder = () =>
  strict({ email: t.string, name: t.string, surname: t.string, uuid: t.string, roles });

/**
 * Only `GET` both decodes and maps its answer. It reads from the `aggregate` path, while changes
 * go to `users/self` and new users to `users`.
 */
export const me = {
  CREATE: defineRoute('POST', 'users'),
  DELETE: defineRoute('DELETE', 'users/self'),
  GET: defineRoute('GET', 'aggregate/global/users/self', {
    makeDecoder: makeGetMeDecoder,
    makeMapper: makeGetMeMapper,
  }),
  GET_API: defineRoute('GET', 'users/self', { makeDecoder: makeGetMeApiDecoder }),
  LEAVE_APP_FEEDBACK: defineRoute('POST', 'users/self/app-feedback'),
  SEND_DELETION_REQUEST: defineRoute('POST', 'users/self/deletion-requests'),
  TRIGGER_AUTORECHARGE: defineRoute('POST', 'users/self/autorecharge-actions/trigger'),
  UPDATE: defineRoute('PATCH', 'users/self'),
  UPDATE_AUTORECHARGE: defineRoute('PATCH', 'users/self/wallet'),
};
