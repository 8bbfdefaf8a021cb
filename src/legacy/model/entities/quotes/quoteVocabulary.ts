/** What a customer does with a quote. */
export const activities = {
  ACCEPT: 'ACCEPT',
  CALL_ME: 'CALL_ME',
  PHONE_CALL: 'PHONE_CALL',
  PHONE_NUMBER_SHARED: 'PHONE_NUMBER_SHARED',
  REFUSE: 'REFUSE',
} as const;

export type Activity = keyof typeof activities;

/** How a quote is charged in credits. */
export const billingMethods = { PPE: 'PPE', PPQ: 'PPQ', PPR: 'PPR' } as const;

/** Of the merchant's list of quotes. */
export const filters = {
  ALL: 'ALL',
  ARCHIVED: 'ARCHIVED',
  CLOSED: 'CLOSED',
  HIRED: 'HIRED',
  ON_GOING: 'ON_GOING',
  REFUNDED: 'REFUNDED',
  UNREAD: 'UNREAD',
  WAITING_FOR_CONFIRMATION: 'WAITING_FOR_CONFIRMATION',
} as const;

/** The filters that the server applies. */
export const filterQueries: Readonly<Partial<Record<keyof typeof filters, Record<string, number>>>> = {
  ARCHIVED: { 'filter[archived]': 1 },
  ON_GOING: { 'filter[archived]': 0 },
};

export const phoneStatuses = { INVALID: 'invalid', PENDING: 'pending', VALID: 'valid' } as const;

export const statuses = { ENGAGED: 'ENGAGED', HIRED: 'HIRED', NEW: 'NEW', VIEWED: 'VIEWED' } as const;

export type QuoteStatus = keyof typeof statuses;

/** How a quote was made. */
export const types = { AUTO_GENERATED: 'AUTO_GENERATED', MANUAL: 'MANUAL' } as const;

/** Whether this quote won the request, another one did, or none yet. */
export const wonStatuses = { ME: 'ME', NONE: 'NONE', OTHER: 'OTHER' } as const;

export type WonStatus = keyof typeof wonStatuses;
