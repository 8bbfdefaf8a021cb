import { createHash, randomBytes } from 'node:crypto';

const redirectUri = 'tarvelino://authentication';
const clientId = 'tarvelino-frontend';

type Login = { redirectUri?: string; verifier?: string; state?: Record<string, string> };

/** The address that the app opens to log somebody in. */
export function authorizationPath({ redirectUri: redirect = redirectUri, verifier = 'verifier', state }: Login = {}) {
  const query = new URLSearchParams({
    client_id: clientId,
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
    max_age: '0',
    nonce: randomBytes(12).toString('hex'),
    redirect_uri: redirect,
    response_type: 'id_token code',
    scope: 'openid offline',
    ...(state && { state: JSON.stringify(state) }),
  });
  return `/oauth2/auth?${query}`;
}

/** Fills in the login page; gives the parameters with which it sends the user back to the app. */
export async function submitLoginPage(origin: string, fields: Record<string, string>, login: Login = {}) {
  const answer = await fetch(origin + authorizationPath(login), {
    method: 'POST',
    body: new URLSearchParams(fields),
    redirect: 'manual',
  });
  return Object.fromEntries(new URL(answer.headers.get('Location') ?? 'none:').searchParams);
}

export const postToken = (origin: string, fields: Record<string, string>) =>
  fetch(`${origin}/oauth2/token`, {
    method: 'POST',
    body: new URLSearchParams({ client_id: clientId, ...fields }),
  });

export const exchangeCode = (origin: string, code = '', fields: Record<string, string> = {}) =>
  postToken(origin, {
    grant_type: 'authorization_code',
    code,
    code_verifier: 'verifier',
    redirect_uri: redirectUri,
    ...fields,
  });

/** The access token of a demo account, got as the app gets it. */
export async function logIn(origin: string, name: string): Promise<string> {
  const { code } = await submitLoginPage(origin, { email: `${name}@demo.example`, password: 'secret' });
  const { access_token: token } = await (await exchangeCode(origin, code)).json();
  return token;
}
