/** What the moderators decided about a reply. */
export const reviewStatuses = { APPROVED: 'APPROVED', REJECTED: 'REJECTED' } as const;

/** Why a customer can't review a merchant again. */
export const noMoreReviewsReasons = { ALREADY_REVIEWED: 'ALREADY_REVIEWED', LIMIT_REACHED: 'LIMIT_REACHED' } as const;
