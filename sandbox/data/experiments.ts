import type { Experiment } from './types/state.ts';

/** The looks that are finished: everybody gets them. */
const released = [
  'alpha-s-enable-refund-after-24h',
  'beta-q-add-credit-cents',
  'beta-q-fix-the-red-dot-notification-staying-active-after-visiting-the-inbox',
  'beta-r-enable-free-quote-signup',
  'beta-r-native-rebranded-merchant-todos',
  'beta-s-login-rebranding',
  'consumer-credito-imposta',
  'consumer-request-maker-mario',
  'delta-q-collect-merchant-consent-for-contact-via-whatsapp',
  'delta-r-request-maker-info-page',
  'delta-r-skippable-merchant-list-in-request-maker',
  'merchant-inbox-search',
  'native-rebrand-merchant-chat',
  'pmi-consumer-onboarding-improve-validation-communication',
  'pmi-merchant-experience-quote-template-flow-improvements',
  'pmi-pro-experience-payment-page-revamp',
  'pmi-request-creation-dynamic-otp-phase-1-static-rules',
  'pmi-request-creation-feedback-on-the-length-of-the-open-answer',
  'pmi-request-creation-reduce-the-volume-of-duplicates-and-blocked-requests',
];

/** Their variants are unfinished, or close the app altogether. */
const held = [
  'alpha-r-call-merchant-in-consumer-chat',
  'joat-maintenance-screen-ch',
  'joat-redirect-qv-native-app-users-to-zq-native-app-ch',
  'maintenance-screen-de',
  'maintenance-screen-es',
  'maintenance-screen-fr',
  'maintenance-screen-it',
  'marketplace-consumer-quick-replies',
  'marketplace-rebranding-auth-pages',
  'redirect-qv-native-app-users-to-zq-native-app-de',
  'redirect-qv-native-app-users-to-zq-native-app-es',
  'redirect-qv-native-app-users-to-zq-native-app-fr',
  'redirect-qv-native-app-users-to-zq-native-app-it',
];

/** Weights of each experiment's groups. */
export const seedExperiments = (): Experiment[] => [
  ...released.map((name) => ({ name, groups: { control: 0, variant: 100 } })),
  ...held.map((name) => ({ name, groups: { control: 100, variant: 0 } })),
  { name: 'merchant-onboarding', groups: { CONTROL: 0, VARIANT: 100 } },
];
