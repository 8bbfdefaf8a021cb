export const statuses = {
  APPROVED: 'APPROVED',
  CLOSED: 'CLOSED',
  DELETED: 'DELETED',
  NEW: 'NEW',
  ON_HOLD: 'ON_HOLD',
  REJECTED: 'REJECTED',
  VALIDATED: 'VALIDATED',
} as const;

export type RequestStatus = keyof typeof statuses;

/** Of the merchant's list of requests. */
export const filters = { ALL: 'ALL', UNREAD: 'UNREAD', VIEWED: 'VIEWED' } as const;

/** The filters that the server applies. */
export const filterQueries: Readonly<Partial<Record<keyof typeof filters, Record<string, number>>>> = {
  ALL: {},
  UNREAD: { 'filter[read]': 0 },
};

/** A request takes no more quotes than these. */
export const COMPLETE_LIMIT = 5;
/** With so many quotes a request is almost complete. */
export const RUSH_LIMIT = 4;
export const JUST_EXPIRING_HOURS_LIMIT = 3;
