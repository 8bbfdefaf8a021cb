import type { Map as ImmutableMap, List, MapOf } from 'immutable';
import { getInstance } from '../getInstance';
import { toText } from '../toText';
import { map as mapRequest, type RequestFields, RequestModel, type ServerRequest } from './RequestModel';

/** A request as its customer sees it. Phone and quotes are the keys of their own records. */
export type CustomerRequestModel = MapOf<
  RequestFields & {
    /** False once the customer has deleted it. */
    active?: boolean;
    attachments?: MapOf<{ description?: string; files: List<ImmutableMap<string, unknown>> }>;
    customer: string;
    /** When to ask the customer whether a merchant was hired. */
    hiredFlow?: MapOf<{ snoozed?: boolean; triggerAt?: string | null }>;
    merchantDistance?: MapOf<{ linear?: number }>;
    quoteCount: number;
    quotes: List<string>;
    rejectionReason?: string | null;
    /** Uuids of the merchants whom the customer picked. */
    selectedMerchants?: List<string>;
    verificationOptional?: boolean;
  }
>;

export const map = (request: ServerRequest & { customer: unknown; quotes?: readonly unknown[] | null }) => ({
  ...mapRequest(request),
  customer: toText(request.customer),
  quotes: (request.quotes ?? []).map(toText),
});

export const toCustomerRequest = (raw: unknown): CustomerRequestModel => getInstance(raw, RequestModel, map);
