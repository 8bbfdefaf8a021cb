import type { MapOf } from 'immutable';
import { BaseModel, getInstance } from '../getInstance';

/** The linked account, and when it was linked. */
export type PaypalModel = MapOf<{ createdAt: string; email: string }>;

export const toPaypal = (raw: unknown): PaypalModel => getInstance(raw, BaseModel);
