import type { User } from '../data/types/accounts.ts';

/** The user as the newer client reads it. */
export const userRecord = (user: User, impersonated = false) => ({
  id: user.id,
  uuid: user.uuid,
  email: user.email,
  name: user.name,
  surname: user.surname,
  canceled: user.canceled,
  passwordChangedAt: user.passwordChangedAt,
  roles: user.roles,
  ...(impersonated && { impersonated }),
  analytics: {
    mobileAppReview: {
      leaveAReviewAt: user.reviewMarks.leaveAReview,
      requestMakerAt: user.reviewMarks.requestMaker,
    },
  },
});
