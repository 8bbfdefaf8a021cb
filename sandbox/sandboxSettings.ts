import { assetsPath } from './views/uploadRecord.ts';

/** Settings with which a build of the app finds every one of its servers at this origin. */
export const sandboxSettings = (origin: string) => ({
  environmentName: 'staging',
  serverEnvironmentName: 'staging',
  API_BASE_URL: origin,
  LEGACY_API_BASE_URL: origin,
  LEGACY_WEB_BASE_URL: origin,
  HYDRA_API_BASE_URL: origin,
  ASSETS_BASE_URL: `${origin}${assetsPath}`,
  EXPERIMENTS_BASE_URL: `${origin}/bucket`,
  SNOWPLOW_HOST: `${origin}/collector`,
  SENTRY_DSN: `${origin.replace('://', '://0123456789abcdef0123456789abcdef@')}/crash/1`,
  // The app itself comes from a host that is denied elsewhere.
  SENTRY_DENIED_HOSTS: '',
  ALGOLIA_APP_ID: 'SANDBOX001',
  ALGOLIA_API_KEY: 'fedcba9876543210fedcba9876543210',
  SEARCH_BASE_URL: `${origin}/search`,
  GTM_CONTAINER_ID: 'GTM-SANDBOX',
  CLIENT_ID: 'tarvelino-sandbox',
  NEWS_BASE_URL: `${origin}/news`,
  NEWS_APP_ID: 'sandbox-news',
  HELP_CENTRE_BASE_URL: `${origin}/help`,
  HELP_CENTRE_TICKET_FORM_ID: '360000000001',
  PUSH_APP_ID: 'f0000000-0000-4000-8000-000000000001',
});

export type SandboxSettings = ReturnType<typeof sandboxSettings>;
