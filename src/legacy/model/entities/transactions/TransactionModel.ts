/*
 * Turns raw purchase records into immutable models, with the id as text and the description
 * trimmed and its line breaks converted.
 */
import type { MapOf } from 'immutable';
import type { PaymentMethod, TransactionStatus } from '../../../constants/payments';
import { nl2br, trim } from '../../../utils/text';
import { BaseModel, getInstance } from '../getInstance';
import { toText } from '../toText';

/** A purchase of credits. `receipt` is the path of an upload. */
export type TransactionModel = MapOf<{
  description: string;
  id: string;
  paymentMethod: PaymentMethod;
  receipt?: string;
  status: TransactionStatus;
}>;

/**
 * The spread comes first, so that the converted fields replace the raw ones. Trimming precedes
 * `nl2br`, so outer line breaks don't become markup.
 */
export const map = (transaction: { description?: string | null; id: unknown }) => ({
  ...transaction,
  description: nl2br(trim(transaction.description)),
  id: toText(transaction.id),
});

export const toTransaction = (raw: unknown): TransactionModel => getInstance(raw, BaseModel, map);
