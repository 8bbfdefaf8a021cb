/** The ids of marketing events, what the tag manager gets of each, and the names of activities. */

const idsOf = <Table extends object>(payloads: Table) =>
  Object.fromEntries(Object.keys(payloads).map((id) => [id, id])) as { readonly [Id in keyof Table]: Id };

/**
 * Event and event hold the same text. Value is left out altogether when there is none, so a
 * payload without it never equals one with 0.
 */
type FlowPayload = { Category: string; Event: string; event: string; Value?: number };

/**
 * Fixes the category first, then makes one payload per call: flow('Hire Flow')('Review Given', 0)
 * gives Category 'Hire Flow', both event fields 'Review Given' and Value 0. The comparison with
 * undefined matters, since a truthiness test would lose that 0.
 */
const flow =
  (Category: string) =>
  (event: string, Value?: number): FlowPayload => ({
    Category,
    Event: event,
    event,
    ...(Value === undefined ? {} : { Value }),
  });

const hireFlow = flow('Hire Flow');

/**
 * The keys serve as event ids. Some pairs share their event text and differ only in Value, such as
 * a review done (1) and skipped (0), so the number must stay with its key.
 */
export const hireFlowEventPayloads = {
  MERCHANT_ALREADY_REVIEWED_CHOSEN: hireFlow('Merchant Already Reviewed'),
  MERCHANT_CHOSEN: hireFlow('Merchant Choice'),
  MERCHANT_REVIEWED_DONE: hireFlow('Review Given', 1),
  MERCHANT_REVIEWED_SKIPPED: hireFlow('Review Given', 0),
  PRICE_CHOSEN: hireFlow('Price'),
  RAISED_HAVE_YOU_HIRED: hireFlow('Raised', 1),
  RAISED_LEAVE_A_REVIEW: hireFlow('Raised', 0),
  REQUEST_STATUS_CHOSEN: hireFlow('Request Status'),
};

/**
 * Maps each key to itself, so PRICE_CHOSEN reads 'PRICE_CHOSEN'. A key added to the payloads
 * appears here without further work.
 */
export const hireFlowEventTypes = idsOf(hireFlowEventPayloads);

const reviewFlow = flow('Review Flow');

/**
 * Two ids also occur in the hire flow. Their payloads differ in Category, so the check for repeats
 * in trackEvent doesn't take one for the other.
 */
export const reviewFlowEventPayloads = {
  MERCHANT_REVIEWED_DONE: reviewFlow('Review Given', 1),
  MERCHANT_REVIEWED_SKIPPED: reviewFlow('Review Given', 0),
  RAISED: reviewFlow('Raised'),
};

export const reviewFlowEventTypes = idsOf(reviewFlowEventPayloads);

const verificationFlow = flow('Verification Flow');

/**
 * The OK events carry Value 1, while the RAISED events of the same view have no Value.
 */
export const verificationFlowEventPayloads = {
  DOCUMENTS_OK: verificationFlow('Document View', 1),
  DOCUMENTS_RAISED: verificationFlow('Document View'),
  IF_OK: verificationFlow('IF View', 1),
  IF_RAISED: verificationFlow('IF View'),
  PHONE_OK: verificationFlow('Number View', 1),
  PHONE_RAISED: verificationFlow('Number View'),
};

export const verificationFlowEventTypes = idsOf(verificationFlowEventPayloads);

/**
 * These payloads are written out because their fields vary: page views name a step, most clicks
 * name a button, and the two verification clicks differ only in 'onb-verification'.
 */
export const signupEventPayloads = {
  SIGNUP_PAGEVIEW: { event: 'signupPageView', signupStep: 'step0' },
  // The reports count this click by its step, unlike all others.
  SIGNUP_CLICK: { event: 'signupClick', signupStep: 'step0ToStep3' },
  CHOOSE_PAGEVIEW: { event: 'signupPageView', signupStep: 'step1' },
  SERVICES_PAGEVIEW: { event: 'signupPageView', signupStep: 'step2' },
  SERVICES_CLICK: { event: 'signupClick', signupButton: 'step2ToStep3' },
  ACTIVITY_PAGEVIEW: { event: 'signupPageView', signupStep: 'step3' },
  ACTIVITY_CLICK: { event: 'signupClick', signupButton: 'step3ToStep4' },
  PERSONAL_PAGEVIEW: { event: 'signupPageView', signupStep: 'step4' },
  PERSONAL_CLICK: { event: 'signupClick', signupButton: 'step4ToSuccess' },
  PHONE_VERIFICATION_PAGEVIEW: { event: 'onboardPageView', onboardStep: 'step1' },
  PHONE_VERIFICATION_CLICK_DONE: {
    event: 'onboardClick',
    'onb-verification': 'verification-done',
    onboardButton: 'step1ToStep2',
  },
  PHONE_VERIFICATION_CLICK_SKIP: {
    event: 'onboardClick',
    'onb-verification': 'verification-skipped',
    onboardButton: 'step1ToStep2',
  },
  RECOMMENDED_SERVICES_PAGEVIEW: { event: 'onboardPageView', onboardStep: 'step2' },
  RECOMMENDED_SERVICES_CLICK: { event: 'onboardClick', onboardButton: 'step2ToStep3' },
  COMPLETE_PROFILE_PAGEVIEW: { event: 'onboardPageView', onboardStep: 'step3' },
};

export const signupEventTypes = idsOf(signupEventPayloads);

/** The request maker builds the payloads of its events itself. */
export const requestMakerEventTypes = {
  FORM_CATEGORY_RAISED: 'rm-form-category-raised',
  FORM_CLOSED: 'rm-form-closed',
  FORM_CLOSED_ATTEMPT: 'rm-form-closed-attempt',
  FORM_RAISED: 'rm-form-raised',
  FORM_RESUMED: 'rm-form-resumed',
  FORM_STEP_VISITED: 'rm-form-step-visited',
  FORM_SUBMITTED: 'rm-form-submitted',
  INITIALIZED: 'rm-initialized',
} as const;

/** Names of activities, for `emitEvent`. */
export const merchantEventTypes = {
  MERCHANT_REQUEST_OPENED: 'MERCHANT_REQUEST_OPENED',
  MERCHANT_REQUESTS_OPENED: 'MERCHANT_REQUESTS_OPENED',
  PAYMENT_ATTEMPT_FAILED: 'PAYMENT_ATTEMPT_FAILED',
  PAYMENT_PAGE_OPENED: 'PAYMENT_PAGE_OPENED',
  QUOTE_MERCHANT_PHONE_VIEWED: 'QUOTE_MERCHANT_PHONE_VIEWED',
  QUOTE_MERCHANT_VIEWED: 'QUOTE_MERCHANT_VIEWED',
} as const;
