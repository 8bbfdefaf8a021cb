/*
 * Keeps one table of groups by experiment and derives two lists from it. `developmentDefinitions`
 * is what `fetchExperiments` gives in development, and `knownExperiments` is its filter for
 * fetched definitions. An entry added to the table therefore also lets that experiment through
 * outside development. 'alpha-r-call-merchant-in-consumer-chat' is in the second list alone, so
 * development has no definition of it.
 */
import type { ExperimentDefinition } from '@/services/experiments/pickGroup';

/**
 * Many entries share these two objects, so changing one in place would change them all.
 */
const allControl = { control: 100, variant: 0 };
const allVariant = { control: 0, variant: 100 };

/** The groups that a development build gives, by experiment. */
const developmentGroups: Readonly<Record<string, ExperimentDefinition['groups']>> = {
  'alpha-s-enable-refund-after-24h': allVariant,
  'beta-q-add-credit-cents': allVariant,
  'beta-r-native-rebranded-merchant-todos': allVariant,
  'consumer-credito-imposta': allVariant,
  'consumer-request-maker-mario': allVariant,
  'delta-q-collect-merchant-consent-for-contact-via-whatsapp': allVariant,
  'joat-maintenance-screen-ch': allVariant,
  'joat-redirect-qv-native-app-users-to-zq-native-app-ch': allVariant,
  'maintenance-screen-de': allVariant,
  'maintenance-screen-es': allControl,
  'maintenance-screen-fr': allControl,
  'maintenance-screen-it': allControl,
  'marketplace-consumer-quick-replies': allControl,
  'merchant-onboarding': { CONTROL: 50, VARIANT: 50 },
  'native-rebrand-merchant-chat': allVariant,
  'pmi-consumer-onboarding-improve-validation-communication': allVariant,
  'pmi-pro-experience-payment-page-revamp': allVariant,
  'pmi-request-creation-reduce-the-volume-of-duplicates-and-blocked-requests': allVariant,
  'redirect-qv-native-app-users-to-zq-native-app-de': allControl,
  'redirect-qv-native-app-users-to-zq-native-app-es': allControl,
  'redirect-qv-native-app-users-to-zq-native-app-fr': allVariant,
  'redirect-qv-native-app-users-to-zq-native-app-it': allControl,
};

/**
 * Moves the key into the object: 'maintenance-screen-es' becomes { groups: { control: 100,
 * variant: 0 }, name: 'maintenance-screen-es' }.
 */
export const developmentDefinitions: readonly ExperimentDefinition[] = Object.entries(developmentGroups).map(
  ([name, groups]) => ({ groups, name }),
);

/** The experiments that the older screens take part in. */
export const knownExperiments: readonly string[] = [
  'alpha-r-call-merchant-in-consumer-chat',
  ...Object.keys(developmentGroups),
];
