/*
 * Describes the body of a new request and checks its shape, member by member. It judges only the
 * form: whether the tag, the questions or the merchants exist, and whether the sharing answers are
 * complete, is decided in createRequest. The type of the ticket follows from the reader.
 */
import { addressTypes } from '../../data/types/places.ts';
import type { Timing } from '../../data/types/requests.ts';
import {
  emailAddress,
  flag,
  instant,
  listOf,
  nullable,
  number,
  oneOf,
  optional,
  type Reader,
  record,
  text,
} from '../../http/readers.ts';

/**
 * "as const" keeps the literals for oneOf, and "satisfies" has the compiler check each against
 * Timing. createRequest takes the days out of the 'within-N-days' form, so a new period has to be
 * spelled the same way to get a date.
 */
const timings = [
  'date',
  'month',
  'no-date',
  'within-7-days',
  'within-15-days',
  'within-30-days',
] as const satisfies Timing[];

/**
 * Picks the reader by the shape of the value, so an error speaks of a list only when a list was
 * sent.
 */
const textOrTexts: Reader<string | string[]> = (value, field) =>
  Array.isArray(value) ? listOf(text)(value, field) : text(value, field);

/** A customer's answers as either client posts them. */
export const readTicket = record({
  customer: record({
    email: emailAddress,
    phone: optional(text),
    name: optional(text),
    surname: optional(text),
    marketingConsent: optional(flag),
  }),
  geography: record({
    addressType: oneOf(...addressTypes),
    fullAddress: text,
    latitude: nullable(number),
    longitude: nullable(number),
  }),
  taxonomy: record({ tag: record({ uuid: text }) }),
  fields: listOf(record({ name: text, question: text, answers: textOrTexts, trackingOnly: flag })),
  questions: listOf(record({ uuid: text, label: text, answers: listOf(record({ uuid: text, value: text })) })),
  attachments: record({ description: nullable(text), paths: listOf(nullable(text)) }),
  timing: text,
  timingValue: oneOf(...timings),
  when: optional(instant),
  analytics: record({ intent: oneOf('AVAILABILITY', 'QUESTION', 'QUOTE') }),
  selectedMerchants: optional(listOf(text)),
  fiscalBonus: optional(record({ fruitionMethod: text, type: text })),
  // Either the first two members or the others, by the place of the question in the form.
  phoneSharingWith: optional(oneOf('ALL_MERCHANTS', 'NOBODY')),
  phoneSharingChannel: optional(oneOf('ONLY_PHONE', 'ONLY_WHATSAPP', 'PHONE_AND_WHATSAPP')),
  contactableViaPhoneCall: optional(flag),
  contactableViaWhatsApp: optional(flag),
});

/**
 * Derived from the reader, so a member added there appears here without a second declaration.
 */
export type Ticket = ReturnType<typeof readTicket>;
