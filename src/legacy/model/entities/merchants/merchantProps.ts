/** The fields of a merchant's record; in a group, `_KEY` names the field and the others what is inside it. */
export const merchantProps = {
  ACTIVITY_TYPE: 'activityType',
  COMPANY_GROUP: 'companyGroup',
  DESCRIPTION: 'description',
  GALLERY_IMAGES: 'galleryImages',
  ID: 'id',
  NAME: 'name',
  PHONE: {
    _KEY: 'phone',
    NUMBER: 'number',
    TYPE: 'type',
    VERIFICATION_CODE: 'verificationCode',
    VERIFICATION_STATUS: 'verificationStatus',
  },
  PROFILE_IMAGE: 'profileImage',
  RATING: { _KEY: 'rating', AVERAGE: 'average', REVIEWS_COUNT: 'reviewsCount' },
  TAGS: 'tags',
  UUID: 'uuid',
  VERIFICATION_COUNTERS: { _KEY: 'verificationCounters', IF: 'fiscalIdentifier', PHONE: 'phone' },
  VERIFICATION_PROCESS: { _KEY: 'verificationProcess', STATUS: 'status' },
} as const;
