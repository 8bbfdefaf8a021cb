import type { AddressType, Location } from './places.ts';
import type { FileKey, Instant, Price, Uuid } from './primitives.ts';

export type Question = { uuid: Uuid; label: string; answers: { uuid: Uuid; value: string }[] };

export type Timing =
  | 'date'
  | 'month'
  | 'next-days'
  | 'next-month'
  | 'next-weeks'
  | 'no-date'
  | 'not-shown'
  | 'other'
  | 'urgent'
  | 'within-2-days'
  | 'within-7-days'
  | 'within-15-days'
  | 'within-30-days';

export const requestStatuses = ['APPROVED', 'CLOSED', 'DELETED', 'NEW', 'ON_HOLD', 'REJECTED', 'VALIDATED'] as const;
export type RequestStatus = (typeof requestStatuses)[number];

export const rejectionReasons = [
  'COMPETITOR',
  'DUPLICATE',
  'FAKE',
  'NEED_MORE_INFO',
  'OFFENSIVE',
  'OFFENSIVE_ATTACHMENT',
  'TEST',
  'UNSUITABLE_ATTACHMENT',
] as const;
export type RejectionReason = (typeof rejectionReasons)[number];

export type PhoneSharingChannel = 'ONLY_PHONE' | 'ONLY_WHATSAPP' | 'PHONE_AND_WHATSAPP';

/** When to come back to a question that the customer put off. */
export type Reminder = { snoozed: boolean; triggerAt: Instant | null };

/** A customer's job. */
export type JobRequest = {
  id: number;
  uuid: Uuid;
  customerId: number;
  tagId: number;
  status: RequestStatus;
  statusChangedAt: Instant;
  rejectionReason: RejectionReason | null;
  createdAt: Instant;
  /** Merchants see a request from here on. */
  approvedAt: Instant | null;
  expiresAt: Instant;
  hired: boolean;
  hiredFlow: Reminder | null;
  location: Location;
  addressType: AddressType;
  questions: Question[];
  schedule: { timing: Timing; label: string; description: string; date: Instant | null };
  attachments: { description: string | null; files: FileKey[] };
  /** One of the customer's numbers. */
  phoneNumber: string | null;
  phoneNumberShared: boolean;
  phoneSharingChannel: PhoneSharingChannel | null;
  verificationOptional: boolean;
  selectedMerchants: Uuid[];
  /** The body that the app posted; null for seeded requests. */
  ticket: unknown;
};

export type ContactType = 'DIRECT' | 'GENERIC' | 'INDIRECT';

/** What one merchant did with a request before quoting. */
export type RequestView = {
  requestId: number;
  merchantId: number;
  contactType: ContactType;
  seenAt: Instant | null;
  declinedAt: Instant | null;
};

export type QuoteStatus = 'ENGAGED' | 'HIRED' | 'NEW' | 'VIEWED';

export type BillingReason =
  | 'CREDITS_INSURANCE_USED'
  | 'DIRECT_CONTACT_TRIAL_USED'
  | 'PAID_BY_CONSUMER_VIEWING_REPLY'
  | 'PAID_BY_LATE_REPLY'
  | 'PAID_BY_VIEWING_PHONE_NUMBER'
  | 'REQUEST_DELETED'
  | 'WAITING_FOR_CONSUMER_TO_READ_REPLY'
  | 'WAITING_TO_REPLY';

/** A merchant's priced answer to a request. A review with this quote's id makes it reviewed. */
export type Quote = {
  id: number;
  uuid: Uuid;
  requestId: number;
  merchantId: number;
  status: QuoteStatus;
  won: 'ME' | 'NONE' | 'OTHER';
  type: 'AUTO_GENERATED' | 'AUTOMATIC_DIRECT' | 'MANUAL';
  price: Price;
  createdAt: Instant;
  /** When the customer opened it. */
  seenAt: Instant | null;
  hiredAt: Instant | null;
  reviewFlow: Reminder | null;
  merchantSeenAt: Instant | null;
  archivedAt: Instant | null;
  interestStatus: 'INTERESTED' | 'NOT_INTERESTED';
  billingMethod: 'DIR' | 'PPE' | 'PPQ' | 'PPR';
  billingReason: BillingReason | null;
  /** Hundredths of a credit; null until the quote is charged. */
  paidCreditCostInCents: number | null;
  creditsGuaranteeExpirationDate: Instant | null;
  claimedAt: Instant | null;
  refundStatus: 'ELIGIBLE' | 'NOT_ELIGIBLE' | 'REFUNDED' | 'WAITING_APPROVAL';
  refundRequestedAt: Instant | null;
  refundedAt: Instant | null;
  reviewRequestStatus: 'DISABLED' | 'ENABLED' | 'SENT' | 'WAITING_FOR_ENABLEMENT';
};

/** Beside "quote" and "message", things that happened to the quote and stand in the conversation. */
export type MessageType =
  | 'quote'
  | 'message'
  | 'PRO022'
  | 'PRO041'
  | 'PRO042'
  | 'PRO043'
  | 'PRO047'
  | 'PRO048'
  | 'PRO059'
  | 'PRO092'
  | 'PRO093'
  | 'PRO103'
  | 'PRO112'
  | 'PRO231'
  | 'USR078'
  | 'USR081'
  | 'direct_contact_trial_push';

export type Message = {
  id: Uuid;
  quoteId: number;
  senderId: number;
  recipientId: number;
  type: MessageType;
  body: string | null;
  attachments: FileKey[];
  createdAt: Instant;
  seenAt: Instant | null;
};

/** A quote that a merchant keeps for the next customer. */
export type QuoteTemplate = {
  uuid: Uuid;
  merchantId: number;
  title: string;
  /** May hold "{{ customer_name }}". */
  body: string;
  price: Price;
  attachments: FileKey[];
  createdAt: Instant;
  updatedAt: Instant;
  deletedAt: Instant | null;
  lastUsedAt: Instant | null;
  lastCreatedQuoteId: number | null;
};
