/** The parts into which the stored document is divided. Entries of one account live under the id of its user. */
export const contexts = { GENERIC: 'generic' } as const;

/** Names of entries in the generic context. `DB`, `LOCAL_STORAGE_TEST` and `TARVELINO_AUTH` are names beside it. */
export const keys = {
  ARCHIVE_EDUCATIONAL: 'archive-educational',
  AUTH: 'auth',
  AUTHENTICATION_CLAIMS: 'authentication-claims',
  AUTHENTICATION_VERSION: 'authentication-version',
  CLAIM_EDUCATIONAL: 'claim-educational',
  COUNTRY: 'country',
  /** The document itself, in the device's store. */
  DB: 'local-storage-db',
  DIRECT_MERCHANT_TAGS_TIP_CLOSED: 'directMerchantTagsTipClosed',
  FINGERPRINT: 'fingerprint',
  FOR_YOU_HOW_IT_WORKS_CAROUSEL_VIEWED: 'forYouHowItWorksCarouselViewed',
  /** Written and removed at start to learn whether the device's store works. */
  LOCAL_STORAGE_TEST: '__TRVL_LOCALSTORAGE_CHECK__',
  LOGIN_QUERY_PARAMS: 'login-query-params',
  LOGIN_REDIRECT_URI: 'login-redirect-uri',
  MOBILE_APP_CONFIG: 'mobileAppConfig',
  PAYMENT_ATTEMPT_FAILED: 'paymentAttemptFailed',
  REQUESTS_DRAFTS: 'requests-drafts',
  ROLE: 'role',
  SESSION_ID: 'session',
  /** An authorization in progress, in the session's store. */
  TARVELINO_AUTH: 'tarvelino-auth',
  TESTING: 'testing',
  USER_FEEDBACK_JOB_PREFERENCE_VIEWS: 'userFeedbackJobPreferenceViews',
  USER_FEEDBACK_PRICE_POLICIES_VIEWS: 'userFeedbackPricePoliciesViews',
  USER_ID: 'userId',
  USER_PUSH_NOTIFICATIONS_CHOICE: 'userPushNotificationsChoice',
} as const;
