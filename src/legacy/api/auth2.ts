/*
 * Middleware that takes token actions out of the dispatch chain and answers them from the
 * authorization server's token endpoint. An action with a truthy `AUTH2` becomes a form-encoded
 * POST for the country in the state, and its answer is returned without `next` being called; other
 * actions pass on untouched.
 */
import { isLeft } from '@/services/codecs/either';
import { t } from '@/services/codecs/t';
import { encodeQueryValues, joinQueryPairs } from '@/services/session/queryPairs';
import { tokenResponseCodec } from '@/services/session/tokenResponse';
import type { Middleware } from '../model/Dispatch';
import type { TokenAction } from './ApiAction';
import type { ApiResponse } from './ApiResponse';
import { getAuthClientIdPerCountry, getAuthLayerEndpoint } from './apiEndpoints';
import { countrySelector } from './configSelectors';
import { fetch } from './fetch';
import { headers } from './headers';

const isTokenAction = (action: unknown): action is TokenAction => t.UnknownRecord.is(action) && Boolean(action.AUTH2);

const requestTokens = async (
  { AUTH2: { payload } }: TokenAction,
  country: string | undefined,
): Promise<ApiResponse> => {
  // `strategy` goes out under the name `grant_type`; the rest of the payload is sent as it stands.
  const { strategy, ...fields } = payload;
  const form = { ...fields, client_id: getAuthClientIdPerCountry(country), grant_type: strategy };
  const answer = await fetch({
    body: joinQueryPairs(encodeQueryValues(form)),
    endpoint: `${getAuthLayerEndpoint(country)}/oauth2/token`,
    headers: {
      [headers.ACCEPT]: 'application/json',
      [headers.CONTENT_TYPE]: 'application/x-www-form-urlencoded;charset=UTF-8',
    },
    method: 'POST',
  });
  const tokens = tokenResponseCodec.decode(answer.payload);
  // A body that the codec refuses turns even a 200 into `ok: false`, with status and payload kept
  // for the caller.
  return isLeft(tokens) ? { ...answer, ok: false } : { ...answer, payload: tokens.right };
};

/** Gets tokens from the authorization server, which knows nothing of the API's routes and headers. */
export const auth2: Middleware =
  ({ getState }) =>
  (next) =>
  (action) =>
    isTokenAction(action) ? requestTokens(action, countrySelector()(getState())) : next(action);
