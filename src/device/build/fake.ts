/*
 * Gives tests a build with empty settings, development environments and the Android target, made
 * by a factory that is handed to `settable`.
 */
import { settable } from '../../testing/fakes';
import type { Build, BuildSettings } from './types';

/**
 * The factory spreads this into a new object, so a test that writes to `build.settings` leaves
 * these defaults as they are.
 */
const settings: BuildSettings = {
  API_BASE_URL: '',
  LEGACY_API_BASE_URL: '',
  LEGACY_WEB_BASE_URL: '',
  HYDRA_API_BASE_URL: '',
  ASSETS_BASE_URL: '',
  EXPERIMENTS_BASE_URL: '',
  SNOWPLOW_HOST: '',
  SENTRY_DSN: '',
  SENTRY_DENIED_HOSTS: '',
  ALGOLIA_APP_ID: '',
  ALGOLIA_API_KEY: '',
  SEARCH_BASE_URL: '',
  GTM_CONTAINER_ID: '',
  CLIENT_ID: '',
  NEWS_BASE_URL: '',
  NEWS_APP_ID: '',
  HELP_CENTRE_BASE_URL: '',
  HELP_CENTRE_TICKET_FORM_ID: '',
  PUSH_APP_ID: '',
  CARD_SERVICE_KEY: '',
};

/** Tests write to it: `build.settings.API_BASE_URL = 'https://api.example'`. */
export const build: Build = settable(() => ({
  environmentName: 'development',
  serverEnvironmentName: 'development',
  appName: '@qv/native',
  appVersion: '3.30.0',
  target: 'android',
  settings: { ...settings },
}));
