export type Environment = 'development' | 'staging' | 'production';

/** Addresses, keys and ids that differ from build to build. An empty text means "not set". */
export type BuildSettings = {
  /** Replaces the API origin of every country. */
  API_BASE_URL: string;
  /** Replaces the API origin that the older client calls. */
  LEGACY_API_BASE_URL: string;
  /** The older client's own web origin: its token calls and static pages. */
  LEGACY_WEB_BASE_URL: string;
  /** The authorization server, where it is not the API origin. */
  HYDRA_API_BASE_URL: string;
  ASSETS_BASE_URL: string;
  EXPERIMENTS_BASE_URL: string;
  SNOWPLOW_HOST: string;
  SENTRY_DSN: string;
  /** Hosts, separated by commas, whose own scripts report for themselves. */
  SENTRY_DENIED_HOSTS: string;
  ALGOLIA_APP_ID: string;
  ALGOLIA_API_KEY: string;
  SEARCH_BASE_URL: string;
  GTM_CONTAINER_ID: string;
  CLIENT_ID: string;
  NEWS_BASE_URL: string;
  NEWS_APP_ID: string;
  HELP_CENTRE_BASE_URL: string;
  HELP_CENTRE_TICKET_FORM_ID: string;
  PUSH_APP_ID: string;
  /** The public key of this app at the payment provider. */
  CARD_SERVICE_KEY: string;
};

/** Values that the build fills in. One that it did not fill in still begins with "%". */
export type Build = {
  environmentName: string;
  serverEnvironmentName: string;
  appName: string;
  appVersion: string;
  /** The build target; "android" when the build names none. */
  target: 'android' | 'ios' | 'web';
  settings: BuildSettings;
};
