/*
 * Decodes what the server says about a merchant's quote and turns it into the shape that screens
 * read. Data passes the decoder first, which refuses an answer with a missing or unknown value;
 * the mapper then works on the typed result, turning numeric ids into strings, filling gaps and
 * dropping fields that were needed on the way. The routes at the end tie each path to its decoder
 * and, for the full quote, to its mapper. Objects read with `map` keep keys that aren't listed,
 * while `strict` drops them.
 */
import { list, map, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { oneOf, optional } from '@/services/codecs/unions';
import { mimeTypes } from '../../model/entities/uploads/fileTypes';
import { trim } from '../../utils/text';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';
import {
  contactType,
  fillAttachments,
  fillQuestions,
  requestAttachments,
  requestFields,
  requestQuestions,
} from './shared/requestCodecs';
import { urlsBySize } from './shared/uploadCodecs';

/**
 * Both the type and the check below are derived from this list, so a new reason needs to be added
 * here and nowhere else in this module.
 */
const billingReasons = [
  'CREDITS_INSURANCE_USED',
  'DIRECT_CONTACT_TRIAL_USED',
  'PAID_BY_CONSUMER_VIEWING_REPLY',
  'PAID_BY_LATE_REPLY',
  'PAID_BY_VIEWING_PHONE_NUMBER',
  'REQUEST_DELETED',
  'WAITING_FOR_CONSUMER_TO_READ_REPLY',
  'WAITING_TO_REPLY',
] as const;

type BillingReason = (typeof billingReasons)[number];

/**
 * The list is widened because `includes` on a constant tuple accepts its own members alone, while
 * the reason may be anything. A missing reason gives false.
 */
export const isKnownBillingReason = (reason: unknown): reason is BillingReason =>
  (billingReasons as readonly unknown[]).includes(reason);

const refundStatus = oneOf('ELIGIBLE', 'NOT_ELIGIBLE', 'REFUNDED', 'WAITING_APPROVAL');
/**
 * Used for `_status` and for `status`. Both must be valid for the quote to be accepted, although
 * the mapper later removes `status`.
 */
const quoteStatus = oneOf('ENGAGED', 'HIRED', 'NEW', 'VIEWED');

/**
 * The type of a file must be one of `mimeTypes`. A single attachment of another type, such as
 * image/webp, makes the decoder refuse the whole quote.
 */
const attachment = map({
  mimeType: oneOf(...Object.values(mimeTypes)),
  name: t.string,
  path: t.string,
  size: t.number,
  urls: map(urlsBySize),
});

const quoteMessage = map({
  attachments: list(attachment),
  body: optional(t.string),
  context: map({ objectId: t.number, objectType: t.string }),
  createdAt: t.string,
  id: t.string,
  pending: optional(t.boolean),
  recipient: t.number,
  seenAt: optional(t.string),
  sender: t.number,
  type: t.string,
});

/** The request as the merchant who quoted it sees it. */
const quotedRequest = map({
  attachments: optional(requestAttachments),
  contactType,
  customer: map({ id: t.number, name: t.string, surname: t.string }),
  fields: requestFields,
  formattedPhoneNumber: optional(t.string),
  id: t.number,
  location: map({
    address: optional(t.string),
    city: t.string,
    latitude: t.number,
    longitude: t.number,
    province: map({ name: t.string, shortName: t.string }),
    zip: t.string,
  }),
  merchantDistance: optional(map({ linear: t.number })),
  phone: optional(map({ number: t.string, status: t.string })),
  phoneNumberShared: t.boolean,
  questions: requestQuestions,
  schedule: map({
    date: optional(t.string),
    description: optional(t.string),
    timingLabel: t.string,
    timingValue: t.string,
  }),
  selectedMerchants: list(t.string),
  taxonomy: map({ tag: map({ name: t.string, uuid: t.string }) }),
  uuid: t.string,
});

/** A merchant's own quote, with its conversation and the request that it answers. */
export const makeGetQuoteDecoder = () =>
  map({
    _status: quoteStatus,
    archived: t.boolean,
    billingMethod: oneOf('DIR', 'PPE', 'PPQ', 'PPR'),
    billingReason: optional(t.string),
    body: optional(t.string),
    claimedAt: optional(t.string),
    createdAt: t.string,
    creditsGuaranteeExpirationDate: optional(t.string),
    hiredAt: optional(t.string),
    id: t.number,
    lastMessageAt: optional(t.string),
    merchant: t.number,
    merchantFirstAnswerAt: optional(t.string),
    merchantQuoteInterestStatus: t.string,
    merchantSeenAt: optional(t.string),
    messages: list(quoteMessage),
    paidCreditCost: optional(t.number),
    paidCreditCostInCents: optional(t.number),
    phoneSharingChannel: optional(oneOf('ONLY_PHONE', 'ONLY_WHATSAPP', 'PHONE_AND_WHATSAPP')),
    price: map({
      hours: optional(t.number),
      maximum: optional(t.number),
      minimum: optional(t.number),
      type: t.string,
    }),
    refundedAt: optional(t.string),
    refundRequestedAt: optional(t.string),
    refundStatus,
    request: quotedRequest,
    reviewed: t.boolean,
    reviewRequestStatus: oneOf('DISABLED', 'ENABLED', 'SENT', 'WAITING_FOR_ENABLEMENT'),
    status: quoteStatus,
    type: oneOf('AUTO_GENERATED', 'AUTOMATIC_DIRECT', 'MANUAL'),
    unreadMessages: t.number,
    uuid: t.string,
    won: oneOf('ME', 'NONE', 'OTHER'),
  });

/**
 * A message's own id is text already, unlike the ids of its sender, recipient and context. `trim`
 * also gives a missing body the value of an empty string.
 */
const toMessage = (message: t.TypeOf<typeof quoteMessage>) =>
  changeFields(message, {
    body: trim,
    // Changes one key inside the context: 11 becomes '11' and `objectType` stays as it is.
    context: (context) => changeFields(context, { objectId: String }),
    recipient: String,
    sender: String,
  });

/**
 * `fields` is the older form of the questions. It serves as a source for `questions` and is then
 * deleted, so screens find the answers in one place.
 */
const toRequest = (request: t.TypeOf<typeof quotedRequest>) =>
  changeFields(request, {
    attachments: fillAttachments,
    customer: (customer) => changeFields(customer, { id: String }),
    id: String,
    // Reads `fields` from the request as decoded. With no questions and a field 'Dove?' answered
    // by 'Bagno' and 'Cucina', the result is one question labelled 'Dove?' with two answers.
    questions: (questions) => fillQuestions(questions, request.get('fields')),
    // Without a date and words there is no answer to show.
    schedule: (schedule) => (schedule.get('date') || schedule.get('description') ? schedule : null),
  }).delete('fields');

/**
 * Expects a quote that the decoder has accepted. After mapping, `_status` is the one status left.
 */
export const makeGetQuoteMapper = () => (quote: t.TypeOf<ReturnType<typeof makeGetQuoteDecoder>>) =>
  changeFields(quote, {
    // An unknown reason doesn't make the quote fail: both a missing reason and one outside the
    // list, such as GIVEN_AWAY, become UNKNOWN.
    billingReason: (reason) => (isKnownBillingReason(reason) ? reason : 'UNKNOWN'),
    id: String,
    merchant: String,
    messages: (messages) => messages.map(toMessage),
    request: toRequest,
  }).delete('status');

/**
 * The answer to a refund request carries just the changed fields and not a whole quote, so the
 * quote's mapper can't be used on it.
 */
export const makeAskRefundDecoder = () => map({ refundRequestedAt: t.string, refundStatus });

/** What it costs to see the customer's number. */
export const makeGetEngageByViewConsumerPhoneNumberDecoder = () => strict({ creditsAmount: t.number });
export const makePostEngageByViewConsumerPhoneNumberDecoder = () => strict({ formattedPhoneNumber: t.string });

/**
 * The two phone number routes share a path and differ by method: GET tells the amount of credits,
 * POST answers with the number itself. A review request has no decoder here.
 */
export const merchantQuotes = {
  ASK_REFUND: defineRoute('POST', 'quotes/:quoteUuid/ask-refund', { makeDecoder: makeAskRefundDecoder }),
  GET: defineRoute('GET', 'aggregate/merchant/quotes/:quoteUuid', {
    makeDecoder: makeGetQuoteDecoder,
    makeMapper: makeGetQuoteMapper,
  }),
  GET_ENGAGE_BY_VIEW_CONSUMER_PHONE_NUMBER: defineRoute('GET', 'quotes/:quoteUuid/consumer-phone-number', {
    makeDecoder: makeGetEngageByViewConsumerPhoneNumberDecoder,
  }),
  POST_ENGAGE_BY_VIEW_CONSUMER_PHONE_NUMBER: defineRoute('POST', 'quotes/:quoteUuid/consumer-phone-number', {
    makeDecoder: makePostEngageByViewConsumerPhoneNumberDecoder,
  }),
  REVIEW_REQUEST: defineRoute('POST', 'quotes/:quoteUuid/review-requests'),
};
