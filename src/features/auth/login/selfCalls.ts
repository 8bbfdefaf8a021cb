import { isLeft, pipe } from '@/services/codecs/either';
import { getApiBaseUrl } from '@/services/configuration/configuration';
import type { Country } from '@/services/localization/countries';
import { createFetcher } from '@/services/rest-api/createFetcher';
import { handleApiError } from '@/services/rest-api/handleApiError';
import { post, withHeaders } from '@/services/rest-api/request';
import { SelfResource } from '@/services/rest-api/resources';
import type { Fetcher } from '@/services/rest-api/useResource';
import { getApiToken } from '../session/getApiToken';

const selfPath = '/api/v1/users/self';
const sessionsPath = `${selfPath}/sessions`;

/** Calls in the name of the user who has just logged in. A failure is reported and handed back. */
const createCall =
  <Data>(method: string, path: string, call: Fetcher<Data>) =>
  async (country: Country) => {
    const apiBaseUrl = getApiBaseUrl(country);
    const token = await getApiToken({ country })();
    const result = isLeft(token) ? token : await call({ apiBaseUrl, apiToken: token.right, signal: undefined })();
    if (isLeft(result)) handleApiError({ endpoint: apiBaseUrl + path, error: result.left, method });
    return result;
  };

export const fetchSelf = createCall('GET', selfPath, createFetcher(selfPath, SelfResource));

/** Opens the session of the older web pages, which know their user by a cookie. */
export const createLegacySession = createCall('POST', sessionsPath, ({ apiBaseUrl, apiToken }) =>
  pipe(post, withHeaders({ Authorization: `Bearer ${apiToken}` }))(apiBaseUrl + sessionsPath),
);
