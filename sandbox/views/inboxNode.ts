import type { User } from '../data/types/accounts.ts';
import type { Quote, Timing } from '../data/types/requests.ts';
import type { State } from '../data/types/state.ts';
import { firstAnswers, messagesOf } from '../state/conversation.ts';
import { related } from '../state/find.ts';
import type { RequestOfMerchant } from '../state/requestOfMerchant.ts';
import { sharedPhone } from './merchantRequestRecords.ts';

const person = ({ uuid, name, surname }: User) => ({ uuid, firstName: name, lastName: surname });

/** The latest that one of the two wrote; what the marketplace adds is no preview. */
const lastWritten = (state: State, quoteId: number) =>
  messagesOf(state, quoteId).findLast(({ type }) => type === 'message' || type === 'quote');

function quoteNode(state: State, quote: Quote) {
  const answers = firstAnswers(state, quote.id);
  const message = lastWritten(state, quote.id);
  return {
    uuid: quote.uuid,
    archivedAt: quote.archivedAt,
    billingReason: quote.billingReason,
    consumerHasReplied: answers.customer !== null,
    // A quote that the marketplace made in the merchant's name is no reply yet; one that the merchant typed is.
    merchantHasReplied: quote.type === 'MANUAL' || answers.merchant !== null,
    interestStatus: quote.interestStatus,
    type: quote.type,
    messagePreview: message && {
      uuid: message.id,
      author: person(related(state.users, message.senderId)),
      seenAt: message.seenAt,
      text: message.body ?? '',
    },
  };
}

/** The inbox has no words for these. */
const unnamedTimings: readonly Timing[] = ['next-weeks', 'not-shown'];

/** A row of a merchant's inbox: a request, a quote or a conversation. */
export function inboxNode(state: State, shown: RequestOfMerchant) {
  const { request, view, quote } = shown;
  const { timing, date } = request.schedule;
  const { city, province } = related(state.towns, request.location.townId);
  const tag = related(state.tags, request.tagId);
  const phone = sharedPhone(state, shown);
  const changes = [
    request.approvedAt ?? request.createdAt,
    ...(quote ? messagesOf(state, quote.id).map(({ createdAt }) => createdAt) : []),
  ];
  return {
    uuid: request.uuid,
    consumer: person(related(state.users, request.customerId)),
    contactType: view.contactType,
    declinedAt: view.declinedAt,
    lastRelevantChangeAt: changes.sort().at(-1) ?? request.createdAt,
    location: { name: `${city} (${province.shortName})` },
    phone: phone && { number: phone.formatted, masked: phone.masked },
    quote: quote ? quoteNode(state, quote) : null,
    seenAt: view.seenAt,
    tag: { uuid: tag.uuid, name: tag.name },
    when: { date, type: unnamedTimings.includes(timing) ? 'OTHER' : timing.toUpperCase().replaceAll('-', '_') },
  };
}

export type InboxNode = ReturnType<typeof inboxNode>;
