/*
 * Turns the parameters of a redirect into one of three answers, an error, or nothing. The
 * `responseType` tag is derived from which texts are present, and callers narrow on it to learn
 * which fields they hold.
 */
import { type Either, left, right } from '../codecs/either';

export type ResponseType = 'id_token code' | 'code' | 'id_token';

/**
 * The absent field is declared as undefined, so both can be read before the type is narrowed.
 */
type AnyResponse =
  | { code: string; idToken: string; responseType: 'id_token code' }
  | { code: string; idToken?: undefined; responseType: 'code' }
  | { code?: undefined; idToken: string; responseType: 'id_token' };

export type AuthorizationResponse<Type extends ResponseType = ResponseType> = Extract<
  AnyResponse,
  { responseType: Type }
>;

/**
 * Compares only the tag, which the parser sets in step with the fields.
 */
export const isResponseOfType = <Type extends ResponseType>(
  response: AuthorizationResponse,
  type: Type,
): response is AuthorizationResponse<Type> => response.responseType === type;

/** What the authorization server answered, read from its parameters; nothing when they hold no answer. */
export const parseAuthorizationResponse = ({
  code,
  error,
  id_token: idToken,
}: Readonly<Record<string, unknown>>): Either<{ error: string }, AuthorizationResponse> | undefined => {
  // An error wins even when a code or token stands beside it.
  if (typeof error === 'string') return left({ error });
  if (typeof code === 'string') {
    if (typeof idToken === 'string') return right({ code, idToken, responseType: 'id_token code' });
    return right({ code, responseType: 'code' });
  }
  return typeof idToken === 'string' ? right({ idToken, responseType: 'id_token' }) : undefined;
};
