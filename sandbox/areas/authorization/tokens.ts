import { createHash, createHmac, randomBytes } from 'node:crypto';
import type { AuthorizationCode, Grant, User } from '../../data/types/accounts.ts';
import type { State } from '../../data/types/state.ts';
import { currentTime, secondsFromNow } from '../../state/currentTime.ts';
import type { AuthorizationRequest } from './authorizationRequest.ts';

/** Letters, digits, "-" and "_": the app doesn't encode a code when it sends it back. */
const randomText = () => randomBytes(32).toString('base64url');

/** Nobody checks the signature: a token is good when the server remembers it. */
const signingKey = randomBytes(32);

type Session = Pick<Grant, 'impersonated' | 'nonce' | 'socialProvider'>;

function createJwt(state: State, user: User, { nonce, socialProvider }: Session): string {
  const provider = socialProvider ?? (user.social?.only ? user.social.provider : null);
  const issuedAt = Math.floor(currentTime(state).getTime() / 1000);
  const claims = {
    iss: state.origin,
    iat: issuedAt,
    exp: issuedAt + state.settings.accessTokenSeconds,
    jti: randomText(),
    nonce,
    email: user.email,
    given_name: user.name,
    family_name: user.surname,
    ...(provider !== null && { social_login_provider: provider }),
    social_user_only: user.social?.only ?? false,
    user: { email: user.email, id: user.id, roles: user.roles, uuid: user.uuid },
  };
  const parts = [{ alg: 'HS256', typ: 'JWT' }, claims].map((part) =>
    Buffer.from(JSON.stringify(part)).toString('base64url'),
  );
  const signature = createHmac('sha256', signingKey).update(parts.join('.')).digest('base64url');
  return [...parts, signature].join('.');
}

/** The pair that a login page hands to the app. */
export function authorize(
  state: State,
  user: User,
  { clientId, redirectUri, codeChallenge, nonce, socialProvider }: AuthorizationRequest,
  impersonated: boolean,
): { code: string; id_token: string } {
  const code = randomText();
  state.authorizationCodes.push({
    code,
    userId: user.id,
    clientId,
    redirectUri,
    codeChallenge,
    nonce,
    socialProvider,
    impersonated,
    expiresAt: secondsFromNow(state, 600),
    used: false,
  });
  return { code, id_token: createJwt(state, user, { nonce, socialProvider, impersonated }) };
}

/** Whether the verifier is the one that the code's challenge was made of. */
export const fitsChallenge = ({ codeChallenge }: AuthorizationCode, verifier: string): boolean =>
  createHash('sha256').update(verifier).digest('base64url') === codeChallenge;

/** Logs the user in, or goes on with a login whose token has run out. */
export function grantTokens(state: State, user: User, clientId: string, session: Session) {
  const seconds = state.settings.accessTokenSeconds;
  const { impersonated, nonce, socialProvider } = session;
  const grant: Grant = {
    userId: user.id,
    clientId,
    accessToken: createJwt(state, user, session),
    accessExpiresAt: secondsFromNow(state, seconds),
    refreshToken: randomText(),
    rotatedAt: null,
    revoked: false,
    impersonated,
    nonce,
    socialProvider,
  };
  state.grants.push(grant);
  return {
    access_token: grant.accessToken,
    expires_in: seconds,
    id_token: createJwt(state, user, session),
    refresh_token: grant.refreshToken,
    scope: 'openid offline',
    token_type: 'Bearer',
  };
}
