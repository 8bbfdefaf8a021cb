const named = <const Names extends readonly string[]>(...names: Names) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Name in Names[number]]: Name };

/** The dialogs of the older screens. A few screens open dialogs under ids of their own. */
export const dialogIds = named(
  'ACTIVATE_PUSH_NOTIFICATIONS',
  'ADD_BILLING_ADDRESS',
  'ADD_CREDIT_CARD',
  'ARCHIVE_EDUCATIONAL',
  'ASK_FOR_PUSH_NOTIFICATIONS',
  'ASK_MERCHANT_UPDATE_CONFIRMATION',
  'ASK_REVIEW',
  'AUTOREVIEW',
  'CANCEL_PAYMENT',
  'CLAIM_QUOTE',
  'CONFIRM_PHONE',
  'CROPPER_DIALOG',
  'DEACTIVATE_AUTORECHARGE',
  'DELETE_MERCHANT_TAG',
  'DELETE_PROSPECT',
  'DELETE_REQUEST',
  'DELETE_USER_CONFIRM',
  'DISCOVER_PPE',
  'EDIT_CUSTOMER_PHONE_NUMBER',
  'EDIT_MERCHANT_PHONE_NUMBER',
  'FAILED_AUTORECHARGE',
  'HIRE_MODAL',
  'HIRED_FLOW',
  'HOW_IT_WORKS',
  'IMAGE_LIGHTBOX',
  'INFO_MESSAGE',
  'LEAVE_APP_FEEDBACK',
  'LOST_REQUEST',
  'MERCHANT_EXAMPLE',
  'NO_MORE_UNVERIFIED_REVIEWS',
  'NO_NOTIFICATIONS_MODAL',
  'NO_PUSH_NOTIFICATIONS_MODAL',
  'RECOMMENDED_SERVICES',
  'REMOVE_CREDIT_CARD',
  'REQUEST_DETAILS',
  'REQUEST_MAKER',
  'REVIEW_DETAILS',
  'REVIEW_FLOW',
  'SELECT_BILLING_ADDRESS',
  'SEND_SUGGESTION',
  'SENDING_PAYMENT',
  'SET_PROFILE_PICTURE_FLOW',
  'SIGNUP_STEP_INFO',
  'SKIP_REVIEW',
  'TUTORIAL',
  'UNLINK_PAYPAL',
  'USER_FEEDBACK',
  'VERIFICATION_FLOW',
);

/** The steps of the dialogs that have several. */
export const dialogSteps = {
  CLAIM_QUOTE: named('EDUCATIONAL', 'WHICH_PRICE'),
  CONFIRM_PHONE: named('CHANGE', 'CHOOSE', 'VERIFY'),
  FAILED_AUTORECHARGE: named('ADD_CREDIT_CARD', 'CHANGE_PAYMENT_METHOD', 'RETRY', 'SELECT_CREDIT_CARD'),
  HIRED_FLOW: named(
    'HAVE_YOU_HIRED',
    'LEAVE_A_REVIEW',
    'NOT_HIRED_REASONS',
    'THANK_YOU',
    'WHICH_MERCHANT',
    'WHICH_PRICE',
  ),
  REVIEW_FLOW: named('LEAVE_A_REVIEW', 'THANK_YOU'),
  SEND_SUGGESTION: named('FORM', 'THANK_YOU'),
  VERIFICATION_FLOW: named('DOCUMENTS', 'EDIT_PHONE', 'IF', 'PHONE', 'THANK_YOU'),
} as const;

/** How a dialog comes in. */
export const animationTypes = { FADE: 'fade', NONE: 'none', SLIDE: 'slide' } as const;

/** Where the web pages that share these dialogs draw them; the phone app has no use for them. */
export const dialogPortalIds = {
  APPBAR_REQUEST_MAKER: 'qv-dialog-appbar-request-maker',
  BACKOFFICE: 'qv-dialog-backoffice',
  DELETE_PROSPECT: 'qv-dialog-delete-prospect',
  IMAGE_LIGHTBOX: 'qv-dialog-image-lightbox',
  LEAVE_A_REVIEW: 'qv-dialog-leave-a-review',
  SPA: 'qv-dialog-spa',
  TAGS_SEARCH_REQUEST_MAKER: 'qv-dialog-tags-search-request-maker',
} as const;

/** With which an operation fails that was cancelled because its screen closed. */
export const exceptionTypes = { PROMISE_CANCELED: 'Promise_canceled' } as const;
