/*
 * Describes the records that the server sends as codecs, which check an answer at run time. The
 * static type of each record is derived from its codec under the same name, so a change to a field
 * reaches both at once. Fields marked optional may be missing and nullable ones may be null. The
 * store's reducer uses these types for the data it holds.
 */
import { list, map, strict } from '../codecs/collections';
import { t } from '../codecs/t';
import { nullable, oneOf, optional, union, weakUnion } from '../codecs/unions';

/** The signed-in user's own records, as the server sends them. */

export const SelfResource = map({
  /** When the user last gave feedback on the app, at each of two occasions. */
  analytics: optional(
    map({ mobileAppReview: map({ leaveAReviewAt: nullable(t.string), requestMakerAt: nullable(t.string) }) }),
  ),
  canceled: t.boolean,
  email: t.string,
  id: t.number,
  /** An operator acts in the user's place. */
  impersonated: optional(t.boolean),
  name: t.string,
  passwordChangedAt: nullable(t.string),
  roles: list(oneOf('BACKOFFICE_OPERATOR', 'CUSTOMER', 'MERCHANT')),
  surname: t.string,
  uuid: t.string,
});
/**
 * Shares its name with the codec, so the one name serves as a value in decoding and as a type in
 * annotations.
 */
export type SelfResource = t.TypeOf<typeof SelfResource>;

/**
 * Fields not listed here are dropped in decoding, so a new one has to be added before the app can
 * read it. A value outside a `oneOf` list refuses the merchant and the whole list around it: a
 * distance of `30` does so. The trial's `status` is the exception, as an unfamiliar one is read as
 * `UNKNOWN`.
 */
export const MerchantResource = strict({
  activityType: nullable(oneOf('PERSONAL', 'PRIVATE')),
  activityYears: nullable(t.number),
  companyGroup: optional(t.string),
  dashboardVersion: union(t.literal(0), t.literal(1)),
  description: nullable(t.string),
  directContactTrial: optional(
    strict({
      amountOfAvailableFreeQuotes: optional(t.number),
      status: weakUnion(
        [oneOf('ACTIVE', 'CONVERTED', 'FINISHED', 'INAPPLICABLE', 'NOT_CONVERTED', 'NOT_VIABLE', 'PROPOSED', 'VIABLE')],
        'UNKNOWN',
      ),
      totalAmountOfFreeQuotes: optional(t.number),
    }),
  ),
  directRequestPauseExpirationDate: optional(nullable(t.string)),
  features: nullable(list(t.string)),
  firstQuote: optional(t.boolean),
  galleryImages: list(t.string),
  id: t.number,
  interview: nullable(
    strict({
      first: nullable(t.string),
      second: nullable(t.string),
      third: nullable(t.string),
      fourth: nullable(t.string),
      fifth: nullable(t.string),
    }),
  ),
  links: strict({
    facebook: nullable(t.string),
    linkedin: nullable(t.string),
    /** The merchant's page on the marketplace. */
    tarvelino: t.string,
    website: nullable(t.string),
  }),
  locality: strict({
    address: nullable(t.string),
    city: nullable(t.string),
    latitude: t.number,
    longitude: t.number,
    province: strict({ shortName: t.string }),
  }),
  maximumWorkingDistance: nullable(oneOf('5', '10', '20', '50', '100', '200', '300', 'unlimited')),
  name: t.string,
  phone: nullable(
    strict({
      number: t.string,
      type: oneOf('LANDLINE', 'MOBILE', 'TOLL_FREE', 'UNKNOWN'),
      validationStatus: oneOf('INVALID', 'PENDING', 'VALID'),
      verificationStatus: oneOf('PENDING', 'REJECTED', 'VERIFIED'),
    }),
  ),
  profileImage: nullable(t.string),
  rating: optional(strict({ average: t.number, reviewsCount: t.number })),
  services: list(strict({ id: t.number, name: t.string })),
  taxCode: nullable(t.string),
  uuid: t.string,
  vatCode: nullable(t.string),
  verificationCounters: nullable(strict({ fiscalIdentifier: t.number, phone: t.number })),
  verificationDocuments: list(t.string),
  verificationProcess: strict({
    status: oneOf('INVALID_DATA', 'MISSING_INFO', 'PENDING', 'VERIFIED', 'WAITING_FOR_INFO'),
  }),
});
/**
 * The reducer sets `directRequestPauseExpirationDate` on stored merchants, so that field has to go
 * on accepting both a text and null.
 */
export type MerchantResource = t.TypeOf<typeof MerchantResource>;

/**
 * One shape for the discounted and the full price, so that both carry the same three amounts.
 */
const Amounts = map({ grossAmount: t.number, netAmount: t.number, vatAmount: t.number });

/**
 * A wallet may come without a price, but a price that is there must be whole: both discount
 * figures and both sets of amounts. The flags `active` and `insolvent` may be missing, so
 * undefined has to be handled beside true and false.
 */
export const WalletResource = map({
  autorecharge: map({
    active: optional(t.boolean),
    canActivate: t.boolean,
    credits: optional(t.number),
    paymentMethod: optional(oneOf('PAYPAL', 'STRIPE')),
    price: optional(
      map({ discountAmount: t.number, discountPercentage: t.number, discounted: Amounts, full: Amounts }),
    ),
  }),
  credits: t.number,
  creditsInCents: t.number,
  flatExpiresAt: optional(t.string),
  hasActiveFlat: t.boolean,
  hasPaid: t.boolean,
  insolvent: optional(t.boolean),
});
export type WalletResource = t.TypeOf<typeof WalletResource>;

/**
 * Month, year and last digits are texts, which keeps a leading zero such as that of `0042`. The
 * `id` is a text too, unlike the numeric one of a user or a merchant. `Unknown` is a brand the
 * server may send and no fallback: a brand outside the list is refused.
 */
export const CardResource = map({
  brand: oneOf('American Express', 'MasterCard', 'Unknown', 'Visa'),
  expiringMonth: t.string,
  expiringYear: t.string,
  id: t.string,
  last4Digits: t.string,
  name: t.string,
  primary: t.boolean,
});
/**
 * Describes a single card; the store keeps a list of them.
 */
export type CardResource = t.TypeOf<typeof CardResource>;

export const CountersResource = map({ customerRequestsUnverifiedPhone: t.number });
export type CountersResource = t.TypeOf<typeof CountersResource>;

/**
 * The date stays the text that was sent, so whoever needs to compare or format it has to parse it.
 */
export const PayPalResource = map({ createdAt: t.string, email: t.string });
export type PayPalResource = t.TypeOf<typeof PayPalResource>;
