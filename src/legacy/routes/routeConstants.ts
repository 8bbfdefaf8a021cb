/** Web pages outside the app; the remote configuration has their addresses under these names. */
export const staticPages = {
  FAQ_CONTACT_FORM: 'faqContactForm',
  FAQ_CUSTOMER: 'faqCustomer',
  FAQ_GENERIC: 'faqGeneric',
  FAQ_MERCHANT: 'faqMerchant',
  HOMEPAGE: 'homepage',
  HOW_IT_WORKS_CUSTOMER: 'howItWorksCustomer',
  HOW_IT_WORKS_MERCHANT: 'howItWorksMerchant',
  IMPRESSUM: 'impressum',
  LOGIN: 'login',
  MERCHANT_SIGNUP: 'merchantSignup',
  PRIVACY_POLICY: 'privacyPolicy',
  SEARCH_SERVICES: 'searchServices',
  TERMS_AND_CONDITIONS: 'termsAndConditions',
} as const;

/**
 * The keys don't always echo the paths: `TAGS` leads to '/services'. `as const` keeps each path as
 * a literal type.
 */
export const tabs = {
  CALENDAR: '/calendar',
  CREDITS: '/credits',
  INBOX: '/inbox',
  NEW_REQUEST: '/new-request',
  REQUESTS: '/requests',
  SETTINGS: '/settings',
  TAGS: '/services',
} as const;

export const routeTypes = { API: 'api', STATIC_PAGES: 'staticPages' } as const;

export const targets = { BLANK: '_blank', PARENT: '_parent', SELF: '_self', TOP: '_top' } as const;

/**
 * The colon is included, as in the `protocol` of a `URL`, so the two compare directly; an address
 * built from these still needs its two slashes.
 */
export const protocols = { HTTP: 'http:', HTTPS: 'https:' } as const;
