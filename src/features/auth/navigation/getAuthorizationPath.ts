import type { OAuth2State } from '@/services/session/OAuth2State';
import type { AuthorizationResponse } from '@/services/session/parseAuthorizationResponse';
import { paths } from '../paths';
import { mergeQueryParams } from './mergeQueryParams';

type Answer = Pick<AuthorizationResponse, 'code' | 'idToken'> & { state?: OAuth2State };

/** The page that ends a login, with what the authorization server has answered. */
export const getAuthorizationPath = ({ code, idToken, state }: Answer): string =>
  mergeQueryParams({ code, id_token: idToken, state })(paths.authorization);
