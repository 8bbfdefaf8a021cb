import type { MapOf } from 'immutable';
import { BaseModel, getInstance } from '../getInstance';

/** A number that the customer has given with a request. */
export type CustomerPhoneModel = MapOf<{ lastUpdatedAt?: string; number: string; verified: boolean }>;

export const toCustomerPhone = (raw: unknown): CustomerPhoneModel => getInstance(raw, BaseModel);
