/*
 * Gives compile-time shapes to the customers, phones, quotes, reviews, notifications and uploads
 * that components receive, and leaves nothing behind at run time. The larger shapes are built from
 * the smaller ones: a quote's request holds a customer and a merchant phone, and a review holds
 * its author and maybe a reply. Repeated parts are immutable `List`s, not arrays.
 */
import type { List } from 'immutable';
import type { MerchantPhoneType, MerchantPhoneVerificationStatus } from '../constants/merchantPhones';
import type { reviewStatuses } from '../model/entities/reviews/reviewVocabulary';
import type { mimeTypes } from '../model/entities/uploads/fileTypes';
import type { MapShape } from './MapShape';
import type { OneOf } from './oneOf';
import type { ReadableRecord } from './ReadableRecord';

export type CustomerPropTypes = MapShape<{ id: string; name: string; surname: string }>;

export type CustomerPhonePropTypes = MapShape<{ number: string; verified: boolean }>;

/**
 * `number` is required; code that reads the type, the code or the status has to cope with
 * `undefined`.
 */
export type MerchantPhonePropTypes = MapShape<{
  number: string;
  type?: MerchantPhoneType;
  verificationCode?: string;
  verificationStatus?: MerchantPhoneVerificationStatus;
}>;

export type MerchantQuotePropTypes = MapShape<{
  archived: boolean;
  body?: string;
  lastMessageAt: string;
  merchant: string;
  request: MapShape<{
    customer: CustomerPropTypes;
    fields: List<MapShape<{ answers: List<string>; question: string }>>;
    id: string;
    location: ReadableRecord;
    phone: MerchantPhonePropTypes;
    schedule: ReadableRecord;
    taxonomy: ReadableRecord;
  }>;
  unreadMessages: number;
}>;

export type QuotePricePropTypes = MapShape<{ hours?: number; maximum?: number; minimum?: number; type: string }>;

export type ReplyPropTypes = MapShape<{ body: string; status: OneOf<typeof reviewStatuses> }>;

export type ReviewPropTypes = MapShape<{
  author: CustomerPropTypes;
  comment?: string;
  createdAt: string;
  id: string;
  merchantId: string;
  rating: number;
  reply?: ReplyPropTypes;
  verified: boolean;
}>;

/**
 * `id` is a text while `sender`, `receiver` and `context.objectId` are numbers, so a strict
 * comparison between them needs a conversion first.
 */
export type NotificationPropTypes = MapShape<{
  body: string;
  context?: MapShape<{ objectId: number; objectType: string }>;
  createdAt: string;
  expiresAt?: string;
  id: string;
  receiver?: number;
  seenAt?: string;
  sender: number;
  type: string;
}>;

export type UploadPropTypes = MapShape<{
  mimeType: OneOf<typeof mimeTypes>;
  morphs?: List<string>;
  name: string;
  path: string;
  pending: boolean;
  persisted: boolean;
  /**
   * Where `urls` is present, `source` is the one entry that must be there, which makes it the
   * fallback for a size that is missing.
   */
  urls?: MapShape<{ l?: string; m?: string; s?: string; source: string; xl?: string; xs?: string }>;
}>;
