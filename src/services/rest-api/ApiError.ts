import type { HttpResponse } from '@/device/http/types';
import type { RequestInput } from './RequestInput';

/** No answer came: no connection, a request that was aborted or that couldn't be built. */
export type RequestError = { type: 'RequestError'; error: Error; input: RequestInput };

/** An answer whose status lies outside 200 to 299, or whose body couldn't be decoded. */
export type ResponseError = {
  type: 'ResponseError';
  error: Error;
  response: HttpResponse;
  /** The server refused an access token that has been replaced since the call began: the user is still logged in. */
  hadOldToken?: boolean;
};

/** No access token can be had; raised by the authentication package. */
export type AuthenticationError = { type: 'AuthenticationError'; error: Error };

export type ApiError = AuthenticationError | RequestError | ResponseError;
