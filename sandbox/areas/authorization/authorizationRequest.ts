/*
 * Turns the query of an authorization call into a checked request, or into a fault that names the
 * first rule it breaks. The rest of the login relies on these checks: the client, redirect address
 * and challenge are stored with the code and compared again at the exchange. At the end,
 * answerAddress uses the same request to send the result and the untouched state text back.
 */
import type { SocialProvider } from '../../data/types/accounts.ts';
import type { Call } from '../../http/Area.ts';

/** What the app's login asks for. */
export type AuthorizationRequest = {
  clientId: string;
  redirectUri: string;
  codeChallenge: string;
  nonce: string;
  /** As the app sent it: it gets the text back. */
  state: string | undefined;
  autologinCode: string | undefined;
  socialProvider: SocialProvider | null;
};

const appScheme = 'tarvelino://authentication';

export const proxyPath = '/authentication/proxy';

/**
 * The country is optional but must be one of the six: "tarvelino-frontend" and
 * "tarvelino-frontend-it" pass, "tarvelino-frontend-us" doesn't.
 */
const clientIds = /^tarvelino-frontend(-(at|ch|de|es|fr|it))?$/;

const isAllowedRedirect = (call: Call, uri: string) => {
  const { state, webOrigins } = call.var;
  if (uri === appScheme || uri === `${state.origin}${proxyPath}`) return true;
  return webOrigins.some((origin) => uri === origin || uri.startsWith(`${origin}/`));
};

/**
 * A missing state counts as an empty one, while undefined means a fault: text that doesn't parse,
 * or a bare value such as 5 or null.
 */
function readState(text: string | undefined): Record<string, unknown> | undefined {
  if (text === undefined) return {};
  try {
    const record: unknown = JSON.parse(text);
    return typeof record === 'object' && record !== null ? { ...record } : undefined;
  } catch {
    return undefined;
  }
}

/** The request of the call's query, or what is wrong with it. */
export function readAuthorizationRequest(call: Call): AuthorizationRequest | { fault: string } {
  const query = call.req.query();
  const state = readState(query.state);
  const { client_id: clientId = '', redirect_uri: redirectUri = '', code_challenge: codeChallenge = '' } = query;
  const { nonce = '' } = query;

  if (!clientIds.test(clientId)) return { fault: `client_id "${clientId}" is unknown` };
  if (!isAllowedRedirect(call, redirectUri)) return { fault: `redirect_uri "${redirectUri}" is not allowed` };
  if (query.code_challenge_method !== 'S256') return { fault: 'code_challenge_method must be "S256"' };
  // A SHA-256 hash has 32 bytes, or 256 bits. At 6 bits for each base64url character that makes 43
  // characters without padding.
  if (!/^[\w-]{43}$/.test(codeChallenge)) return { fault: 'code_challenge is no S256 challenge' };
  if (!/^[\da-f]{24}$/.test(nonce)) return { fault: 'nonce must have 24 hexadecimal digits' };
  if (query.response_type !== 'id_token code') return { fault: 'response_type must be "id_token code"' };
  // Without it, a server that remembers the browser would log its last user in again.
  if (query.max_age !== '0') return { fault: 'max_age must be "0"' };
  if (query.scope !== 'openid offline') return { fault: 'scope must be "openid offline"' };
  if (state === undefined) return { fault: 'state must be JSON' };

  // An altk that isn't text and a provider other than these two are ignored rather than refused,
  // so such a request gets the ordinary login page.
  const { altk, social_login_provider: social } = state;
  return {
    clientId,
    redirectUri,
    codeChallenge,
    nonce,
    state: query.state,
    autologinCode: typeof altk === 'string' ? altk : undefined,
    socialProvider: social === 'facebook' || social === 'google' ? social : null,
  };
}

/** The redirect address with the answer in its query. */
export function answerAddress({ redirectUri, state }: AuthorizationRequest, answer: Record<string, string>): string {
  const query = new URLSearchParams({ ...answer, ...(state !== undefined && { state }) });
  // A redirect address may bring its own query: "/a?b=1" goes on with "&", "/a" with "?".
  return `${redirectUri}${redirectUri.includes('?') ? '&' : '?'}${query}`;
}
