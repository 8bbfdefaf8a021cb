/*
 * Makes message records like those of MessageModel, with the same defaults, but turns the
 * attachments into upload records instead of leaving them as paths.
 */
import type { MapOf } from 'immutable';
import { getInstance } from '../getInstance';
import { toUpload, type UploadModel } from '../uploads/UploadModel';
import { type MessageFields, MessageModel, map as mapMessage, type ServerMessage } from './MessageModel';

/** A message inside a merchant's quote: it holds its attachments themselves. */
export type MerchantQuoteMessageModel = MapOf<MessageFields<UploadModel>>;

/**
 * The attachments come after the spread, which would otherwise put the raw ones back.
 */
export const map = (message: ServerMessage & { attachments?: readonly unknown[] | null }) => ({
  ...mapMessage(message),
  attachments: message.attachments?.map(toUpload),
});

export const toMerchantQuoteMessage = (raw: unknown): MerchantQuoteMessageModel => getInstance(raw, MessageModel, map);
