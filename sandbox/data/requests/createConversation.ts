/*
 * Turns a short description of a quote into the full quote and its messages. The status decides
 * whether the quote counts as seen and as paid, and the other fields get defaults that the
 * description can override. Message times are given in hours after the quote, and the opening text
 * becomes the first message.
 */
import { seedUuid } from '../seedUuid.ts';
import type { Timeline } from '../timeline.ts';
import type { Message, MessageType, Quote } from '../types/requests.ts';

type Line = {
  by: 'customer' | 'merchant';
  /** After the quote. */
  hours: number;
  body?: string;
  type?: MessageType;
  attachments?: string[];
  /**
   * Leaves the message without a seenAt; otherwise it counts as seen an hour after it was written.
   */
  unread?: true;
};

/**
 * The four picked fields are required, and any other field of a quote may be given to replace its
 * default.
 */
type Talk = Pick<Quote, 'id' | 'requestId' | 'merchantId' | 'price'> &
  Partial<Quote> & {
    daysOld: number;
    customerId: number;
    merchantUserId: number;
    /** What the merchant wrote first. */
    opening: string;
    lines?: Line[];
  };

export type Conversation = { quote: Quote; messages: Message[] };

/** A quote with all that was said about it. */
export function createConversation(
  { ago }: Timeline,
  { daysOld, customerId, merchantUserId, opening, lines = [], ...quote }: Talk,
): Conversation {
  const createdAt = ago({ days: daysOld });
  const status = quote.status ?? 'NEW';
  const isSeen = status !== 'NEW';
  const isPaid = status === 'ENGAGED' || status === 'HIRED';
  // The negative hours move forward from the quote: for a quote 1.5 days old, 6 hours later is 30
  // hours ago. Hours beyond the quote's age would lie in the future.
  const at = (hours: number) => ago({ days: daysOld, hours: -hours });
  // The opening stays unread as long as the quote is NEW. Nothing sorts the lines, so they should
  // be listed by their hours.
  const all: Line[] = [
    { by: 'merchant', hours: 0, type: 'quote', body: opening, unread: isSeen ? undefined : true },
    ...lines,
  ];
  return {
    quote: {
      uuid: seedUuid('quote', quote.id),
      status,
      won: 'NONE',
      type: 'MANUAL',
      createdAt,
      seenAt: isSeen ? at(2) : null,
      hiredAt: null,
      reviewFlow: null,
      merchantSeenAt: createdAt,
      archivedAt: null,
      interestStatus: 'INTERESTED',
      billingMethod: 'PPE',
      billingReason: isPaid ? 'PAID_BY_CONSUMER_VIEWING_REPLY' : 'WAITING_FOR_CONSUMER_TO_READ_REPLY',
      paidCreditCostInCents: isPaid ? 250 : null,
      creditsGuaranteeExpirationDate: null,
      claimedAt: null,
      refundStatus: 'NOT_ELIGIBLE',
      refundRequestedAt: null,
      refundedAt: null,
      reviewRequestStatus: 'DISABLED',
      ...quote,
    },
    messages: all.map(({ by, hours, body = null, type = 'message', attachments = [], unread }, index) => ({
      id: seedUuid('message', quote.id * 100 + index),
      quoteId: quote.id,
      senderId: by === 'merchant' ? merchantUserId : customerId,
      recipientId: by === 'merchant' ? customerId : merchantUserId,
      type,
      body,
      attachments,
      createdAt: at(hours),
      seenAt: unread ? null : at(hours + 1),
    })),
  };
}
