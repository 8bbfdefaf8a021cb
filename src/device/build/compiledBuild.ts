/*
 * Gathers what the environment held at build time into one constant record, put together once when
 * the module loads. A setting that was not given becomes an empty text, except the list of denied
 * hosts, which has a default of its own; both environment names fall back to 'production'. The
 * fallbacks use `??`, so a variable that is set but empty stays empty and does not bring the
 * default back.
 */
import Constants from 'expo-constants';
import type { Build, BuildSettings } from './types';

// The bundler replaces each of these names, which must therefore be written out.
const settings: BuildSettings = {
  API_BASE_URL: process.env.EXPO_PUBLIC_API_BASE_URL ?? '',
  LEGACY_API_BASE_URL: process.env.EXPO_PUBLIC_LEGACY_API_BASE_URL ?? '',
  LEGACY_WEB_BASE_URL: process.env.EXPO_PUBLIC_LEGACY_WEB_BASE_URL ?? '',
  HYDRA_API_BASE_URL: process.env.EXPO_PUBLIC_HYDRA_API_BASE_URL ?? '',
  ASSETS_BASE_URL: process.env.EXPO_PUBLIC_ASSETS_BASE_URL ?? '',
  EXPERIMENTS_BASE_URL: process.env.EXPO_PUBLIC_EXPERIMENTS_BASE_URL ?? '',
  SNOWPLOW_HOST: process.env.EXPO_PUBLIC_SNOWPLOW_HOST ?? '',
  SENTRY_DSN: process.env.EXPO_PUBLIC_SENTRY_DSN ?? '',
  SENTRY_DENIED_HOSTS:
    process.env.EXPO_PUBLIC_SENTRY_DENIED_HOSTS ??
    'localhost,tarvelino.at,tarvelino.ch,tarvelino.de,tarvelino.es,tarvelino.fr,tarvelino.it',
  ALGOLIA_APP_ID: process.env.EXPO_PUBLIC_ALGOLIA_APP_ID ?? '',
  ALGOLIA_API_KEY: process.env.EXPO_PUBLIC_ALGOLIA_API_KEY ?? '',
  SEARCH_BASE_URL: process.env.EXPO_PUBLIC_SEARCH_BASE_URL ?? '',
  GTM_CONTAINER_ID: process.env.EXPO_PUBLIC_GTM_CONTAINER_ID ?? '',
  CLIENT_ID: process.env.EXPO_PUBLIC_CLIENT_ID ?? '',
  NEWS_BASE_URL: process.env.EXPO_PUBLIC_NEWS_BASE_URL ?? '',
  NEWS_APP_ID: process.env.EXPO_PUBLIC_NEWS_APP_ID ?? '',
  HELP_CENTRE_BASE_URL: process.env.EXPO_PUBLIC_HELP_CENTRE_BASE_URL ?? '',
  HELP_CENTRE_TICKET_FORM_ID: process.env.EXPO_PUBLIC_HELP_CENTRE_TICKET_FORM_ID ?? '',
  PUSH_APP_ID: process.env.EXPO_PUBLIC_PUSH_APP_ID ?? '',
  CARD_SERVICE_KEY: process.env.EXPO_PUBLIC_CARD_SERVICE_KEY ?? '',
};

/**
 * The list doubles as the check: EXPO_PUBLIC_TARGET counts only if it equals one of these. 'web'
 * gives 'web'; 'tv' or a missing value finds nothing, and then EXPO_OS decides, where 'ios' gives
 * 'ios' and anything else 'android'.
 */
const targets = ['android', 'ios', 'web'] as const;

/** What stood in the environment when the app was built. */
export const compiledBuild: Build = {
  environmentName: process.env.EXPO_PUBLIC_ENVIRONMENT_NAME ?? 'production',
  serverEnvironmentName: process.env.EXPO_PUBLIC_SERVER_ENVIRONMENT_NAME ?? 'production',
  appName: '@qv/native',
  appVersion: Constants.expoConfig?.version ?? '',
  target:
    targets.find((target) => target === process.env.EXPO_PUBLIC_TARGET) ??
    // The bundler names the system that it builds for. The browser runs the Android variant.
    (process.env.EXPO_OS === 'ios' ? 'ios' : 'android'),
  settings,
};
