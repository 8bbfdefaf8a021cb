import { build } from '@/device/build';
import { getAuthClient } from '@/services/configuration/configuration';
import { apiOrigins } from '@/services/configuration/origins';
import { toOrigin } from '@/services/configuration/toOrigin';
import { SERVER_ENVIRONMENT } from '../environment/environment';
import { memoize } from './memoize';

const { LEGACY_API_BASE_URL, LEGACY_WEB_BASE_URL } = build.settings;

/** The countries that the older client serves. A call for another one must not leave the app. */
const served: Readonly<Record<string, { clientId: string; origin: string }>> = {
  IT: {
    clientId: getAuthClient('IT'),
    origin: toOrigin(LEGACY_WEB_BASE_URL || apiOrigins.IT[SERVER_ENVIRONMENT]),
  },
};

const getServed = (country = '') => {
  const entry = served[country];
  if (!entry) throw new Error(`The API doesn't serve the country "${country}".`);
  return entry;
};

/** The marketplace's own site, which also hands out the tokens. */
export const getAuthLayerEndpoint = (country: string | undefined): string => getServed(country).origin;

export const getAuthClientIdPerCountry = (country: string | undefined): string => getServed(country).clientId;

/** Where the API answers. */
export const getApiEndpoint = memoize({ cacheSize: 1 })((country: string | undefined): string => {
  const origin = getAuthLayerEndpoint(country);
  return LEGACY_API_BASE_URL ? toOrigin(LEGACY_API_BASE_URL) : origin;
});
