import { build } from '@/device/build';
import { app, getApiBaseUrl } from '../configuration/configuration';
import { toOrigin } from '../configuration/toOrigin';
import type { Country } from '../localization/countries';

/** The authorization server stands beside the API; only a web build may reach it elsewhere. */
export const getAuthorizationOrigin = (country: Country): string => {
  const { HYDRA_API_BASE_URL: separate } = build.settings;
  return app.web && separate ? toOrigin(separate) : getApiBaseUrl(country);
};
