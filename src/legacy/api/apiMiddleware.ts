/*
 * Turns an action with an `API` part into an HTTP call and passes other actions on. A call
 * collects the token and the client's ids, builds the address, sends the request, reacts to what
 * the answer says about session and wallet, and finally decodes the payload. The value for ended
 * sessions, read at the start, is compared again before and after the request.
 */
import { isLeft } from '@/services/codecs/either';
import { reporter } from '@/services/codecs/reporter';
import { t } from '@/services/codecs/t';
import { hasDotSegments } from '@/services/rest-api/apiUrl';
import { endedSessionsSelector } from '@/services/rest-api/restApiReducer';
import { endsSession } from '@/services/session/renewTokens';
import { getFingerprint } from '@/services/storage/getFingerprint';
import type { Middleware, StoreApi } from '../model/Dispatch';
import { INSOLVENCY_ACTIVATED } from '../model/slices/meActions';
import { getSessionId } from '../tracking/session';
import { trimValues } from '../utils/record';
import type { ApiAction } from './ApiAction';
import type { ApiResponse } from './ApiResponse';
import { logBadRequest, logBadResponsePayload, shouldBadRequestBeLogged } from './callReports';
import { apiBaseUrlSelector } from './configSelectors';
import { codes, findApiErrorByCode } from './errorAnswers';
import { fetch } from './fetch';
import { getApiRoute } from './getApiRoute';
import { customHeaders, defaultHeaders, headers } from './headers';
import { revokeAuth } from './revokeAuth';
import { getBearer } from './tokenSession';

/** Of a call that wasn't made, or whose answer makes no sense or belongs to nobody any more. */
const failure: ApiResponse = { ok: false };

const call = async ({ API }: ApiAction, store: StoreApi): Promise<ApiResponse> => {
  const { auth = true, route } = API;
  const { dispatch, getState } = store;
  // Has to be read before the first `await`; later it could already count the next user's session
  // as this call's own.
  const session = endedSessionsSelector(getState());
  /** What one user asked for may neither be done nor shown in the name of the next. */
  const isUserGone = () => auth && endedSessionsSelector(getState()) !== session;

  const token = auth ? await getBearer(dispatch) : undefined;
  const fingerprint = await getFingerprint();
  const sessionId = await getSessionId();
  // Comes before the check for a token: once the user has changed, a missing token is no reason to
  // revoke the present login.
  if (isUserGone()) return failure;
  if (auth && !token) {
    await dispatch(revokeAuth());
    return failure;
  }

  const definition = getApiRoute(apiBaseUrlSelector()(getState()), route);
  const { endpoint, interpolatedEndpoint, makeDecoder, makeMapper, method } = definition;
  // Encoding leaves dots as they are, so an id of `..` would still change the path.
  if (hasDotSegments(interpolatedEndpoint)) return failure;

  // Later entries win: the caller can replace a default, but not the two ids, nor `Authorization`
  // when there is a token.
  const response = await fetch({
    body: trimValues(API.body),
    endpoint: interpolatedEndpoint,
    headers: {
      ...defaultHeaders,
      ...API.headers,
      [customHeaders.CLIENT_FINGERPRINT]: fingerprint,
      [customHeaders.CLIENT_SESSION_ID]: sessionId,
      ...(token && { [headers.AUTHORIZATION]: `Bearer ${token}` }),
    },
    method,
  });
  if (isUserGone()) return failure;

  // A 401 alone isn't enough, as the refused token may have been replaced or be under renewal.
  if (auth && response.status === 401 && (await endsSession(token))) await dispatch(revokeAuth());
  // Stands before the test of `ok` because successful answers can carry this code too.
  if (findApiErrorByCode(response, codes.INSOLVENT_USER)) await dispatch({ type: INSOLVENCY_ACTIVATED });
  const described = { endpoint, method, params: route.params, response };
  if (shouldBadRequestBeLogged(response)) logBadRequest(described);
  // Failed answers, and those of routes without a decoder, go back with their payload as received.
  if (!response.ok || !makeDecoder) return response;

  const decoder = await makeDecoder(store);
  const toPayload = await makeMapper?.(store);
  const decoded = decoder.decode(response.payload);
  if (isLeft(decoded)) {
    // The caller gets no status here, even if the server answered 200; the details are only in the
    // report.
    logBadResponsePayload({ ...described, error: reporter(decoded) ?? '' });
    return failure;
  }
  const { right: payload } = decoded;
  return { ...response, payload: toPayload ? toPayload(payload as never) : payload };
};

const isApiAction = (action: unknown): action is ApiAction => t.UnknownRecord.is(action) && Boolean(action.API);

/** Makes the calls that the screens dispatch, in the user's name unless they say otherwise. */
export const apiMiddleware: Middleware = (store) => (next) => async (action) =>
  isApiAction(action) ? call(action, store) : next(action);
