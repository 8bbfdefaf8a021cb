/*
 * Answers token requests, either for an authorization code or for a refresh token. Both paths look
 * up the stored record, compare it with the request's fields, find the open account and let
 * grantTokens add a new grant. The record is passed on as the session, so nonce, social provider
 * and impersonation survive from the login through each refresh.
 */
import type { State } from '../../data/types/state.ts';
import { currentInstant, currentTime, isPast } from '../../state/currentTime.ts';
import { fitsChallenge, grantTokens } from './tokens.ts';

type Fields = Record<string, string>;
type Outcome = ReturnType<typeof grantTokens> | { error: string; error_description: string };

const refuse = (reason: string): Outcome => ({ error: 'invalid_grant', error_description: reason });

/** Several parts of the app may refresh at the same moment with the same token. */
const rotationGraceMs = 30_000;

const findUser = (state: State, userId: number) => state.users.find(({ id, canceled }) => id === userId && !canceled);

/**
 * The code is marked as used after the last check, so a refused attempt leaves it good for a
 * correct one.
 */
function exchangeCode(state: State, { code, code_verifier = '', redirect_uri, client_id = '' }: Fields): Outcome {
  const found = state.authorizationCodes.find((candidate) => candidate.code === code);
  if (found === undefined) return refuse('The code is unknown');
  if (found.used) return refuse('The code was used before');
  if (isPast(state, found.expiresAt)) return refuse('The code has expired');
  if (found.clientId !== client_id) return refuse('The code belongs to another client');
  if (found.redirectUri !== redirect_uri) return refuse('The code was given to another redirect address');
  if (!fitsChallenge(found, code_verifier)) return refuse("The verifier doesn't fit the challenge");
  const user = findUser(state, found.userId);
  if (user === undefined) return refuse('The account is closed');
  found.used = true;
  return grantTokens(state, user, client_id, found);
}

function refresh(state: State, { refresh_token, client_id = '' }: Fields): Outcome {
  const grant = state.grants.find(({ refreshToken }) => refreshToken === refresh_token);
  if (grant === undefined || grant.revoked) return refuse('The refresh token is unknown or revoked');
  if (grant.clientId !== client_id) return refuse('The refresh token belongs to another client');
  // A token that hasn't been replaced has age 0. One replaced 30,000 ms ago still passes, since
  // only a greater age is refused; 31,000 ms is too late.
  const age = grant.rotatedAt === null ? 0 : currentTime(state).getTime() - Date.parse(grant.rotatedAt);
  if (age > rotationGraceMs) return refuse('The refresh token was replaced by a newer one');
  const user = findUser(state, grant.userId);
  if (user === undefined) return refuse('The account is closed');
  // Keeps the time of the first refresh. Overwriting it would let a client extend the grace with
  // each call and use the old token without end.
  grant.rotatedAt ??= currentInstant(state);
  return grantTokens(state, user, client_id, grant);
}

/** Answers the two kinds of token request that the app sends. */
export function exchangeTokens(state: State, fields: Fields): Outcome {
  if (fields.grant_type === 'authorization_code') return exchangeCode(state, fields);
  if (fields.grant_type === 'refresh_token') return refresh(state, fields);
  return { error: 'unsupported_grant_type', error_description: `grant_type "${fields.grant_type}" is not served` };
}
