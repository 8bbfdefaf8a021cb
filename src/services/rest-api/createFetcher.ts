import { pipe } from '../codecs/either';
import type { t } from '../codecs/t';
import { get, withDecoder, withHeaders, withSignal } from './request';
import type { Fetcher } from './useResource';

/** Asks for a path of the API in the user's name. The path is filled already, as `apiPath` does it. */
export const createFetcher =
  <Data>(path: string, codec: t.Type<Data, unknown>): Fetcher<Data> =>
  ({ apiBaseUrl, apiToken, signal }) =>
    pipe(
      get,
      withHeaders({ Authorization: `Bearer ${apiToken}` }),
      withSignal(signal),
      withDecoder(codec),
    )(apiBaseUrl + path);
