/*
 * Decodes a request as a merchant gets it before quoting, and the costs and usual prices that go
 * with a quote. The codecs leave much optional; the mappers then fill the gaps with empty lists,
 * empty maps or zero, so that readers needn't test for missing values. Ids become strings and old
 * `fields` become questions on the way. The routes join each path to its decoder and mapper.
 */
import { list, map, strict } from '@/services/codecs/collections';
import { t } from '@/services/codecs/t';
import { oneOf, optional } from '@/services/codecs/unions';
import { List, Map } from '@/services/collections/immutable';
import { statuses } from '../../model/entities/requests/requestVocabulary';
import { changeFields } from '../changeFields';
import { defineRoute } from '../defineRoute';
import { keepKnownFlags, knownTagFeatureFlags } from '../knownFeatures';
import { getLinearDistance } from './shared/getLinearDistance';
import { orEmpty } from './shared/orEmpty';
import {
  contactType,
  fillAttachments,
  fillQuestions,
  requestAttachments,
  requestFields,
  requestQuestions,
} from './shared/requestCodecs';

/** A request as a merchant sees it before quoting. */
export const AnyRequestCodec = map({
  _status: oneOf(...Object.values(statuses)),
  attachments: optional(requestAttachments),
  contactType: optional(contactType),
  createdAt: t.string,
  customer: map({ name: t.string, surname: t.string }),
  declinedAt: optional(t.string),
  expiresAt: t.string,
  fields: optional(requestFields),
  formattedPhoneNumber: optional(t.string),
  hired: t.boolean,
  id: t.number,
  location: map({
    city: t.string,
    latitude: t.number,
    longitude: t.number,
    province: map({ shortName: t.string }),
  }),
  merchantDistance: optional(map({ linear: t.number })),
  phone: optional(
    map({
      number: t.string,
      validationStatus: oneOf('INVALID', 'PENDING', 'VALID'),
      verificationStatus: oneOf('PENDING', 'VERIFIED'),
    }),
  ),
  phoneNumberShared: t.boolean,
  pricePPE: optional(t.number),
  questions: optional(requestQuestions),
  quoteCount: t.number,
  quotes: list(map({ createdAt: t.string, id: t.number, merchant: map({ id: optional(t.number), name: t.string }) })),
  schedule: optional(
    map({ date: optional(t.string), description: t.string, timingLabel: t.string, timingValue: t.string }),
  ),
  seenAt: optional(t.string),
  selectedMerchants: list(t.string),
  statusChangedAt: t.string,
  taxonomy: map({ tag: map({ features: optional(list(t.string)), name: t.string, uuid: t.string }) }),
  uuid: t.string,
});

/**
 * Gives out the same codec on each call; the function form is what `defineRoute` is handed as
 * `makeDecoder`.
 */
export const makeGetRequestDecoder = () => AnyRequestCodec;

/**
 * The callbacks run for missing keys too, which is how defaults get in. `fields` is deleted last,
 * after the questions have been filled from it.
 */
export const makeGetRequestMapper = () => (request: t.TypeOf<typeof AnyRequestCodec>) =>
  changeFields(request, {
    attachments: fillAttachments,
    id: String,
    // The default stands in for a missing distance, so `linear` is always there: nothing becomes
    // 0, and 12.3 becomes 15.
    merchantDistance: (distance = Map({ linear: 0 })) => changeFields(distance, { linear: getLinearDistance }),
    questions: (questions) => fillQuestions(questions, request.get('fields')),
    quotes: (quotes) =>
      quotes.map((quote) =>
        changeFields(quote, {
          id: String,
          // `String(undefined)` would give the text 'undefined', so a missing id is first replaced
          // by an empty string. An id of 0 would still become '0'.
          merchant: (merchant) => changeFields(merchant, { id: (id) => String(id ?? '') }),
        }),
      ),
    taxonomy: (taxonomy) =>
      changeFields(taxonomy, {
        // Features that the app doesn't know are filtered out, and a missing list becomes an empty
        // one: OTHER and SERP_PAGE leave SERP_PAGE.
        tag: (tag) => changeFields(tag, { features: keepKnownFlags(knownTagFeatureFlags) }),
      }),
  }).delete('fields');

/**
 * A cost may be missing as a whole, but if it is there it needs all three numbers. Credits and
 * cents share this shape.
 */
const cost = optional(strict({ avg: t.number, max: t.number, min: t.number }));

/** What a quote costs the merchant, and what others ask for such a job. */
export const makeGetMakeAQuoteInfoDecoder = () =>
  strict({
    creditCost: cost,
    creditCostInCents: cost,
    priceSuggestion: optional(
      list(
        strict({
          max: t.number,
          min: t.number,
          type: oneOf('PRICE_FIXED', 'PRICE_HOURLY', 'PRICE_INTERVAL', 'PRICE_NOT_APPLIABLE'),
        }),
      ),
    ),
  });

/**
 * An empty answer is valid and gives two empty costs and an empty list of suggestions.
 */
export const makeGetMakeAQuoteInfoMapper = () => (info: t.TypeOf<ReturnType<typeof makeGetMakeAQuoteInfoDecoder>>) =>
  changeFields(info, {
    // Screens can look up `avg`, `max` or `min` without testing for the cost first; on an empty
    // one they find undefined.
    creditCost: (credits) => orEmpty(credits),
    creditCostInCents: (cents) => orEmpty(cents),
    // The default applies to a missing list; an empty one passes unchanged.
    priceSuggestion: (suggestions = List()) => suggestions,
  });

export const makePostReadRequestDecoder = () => strict({ seenAt: t.string });

/**
 * `UPDATE` answers with the time at which the request was seen and not with the request, so it has
 * a decoder of its own and no mapper.
 */
export const merchantRequests = {
  GET: defineRoute('GET', 'aggregate/merchant/requests/:requestUuid', {
    makeDecoder: makeGetRequestDecoder,
    makeMapper: makeGetRequestMapper,
  }),
  GET_MAKE_A_QUOTE_INFO: defineRoute('GET', 'requests/:requestUuid/make-a-quote-info', {
    makeDecoder: makeGetMakeAQuoteInfoDecoder,
    makeMapper: makeGetMakeAQuoteInfoMapper,
  }),
  UPDATE: defineRoute('PATCH', 'requests/:requestUuid', { makeDecoder: makePostReadRequestDecoder }),
};
