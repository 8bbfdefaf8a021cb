import type { t } from '@/services/codecs/t';
import type { StoreApi } from '../model/Dispatch';
import { getApiUrl } from './getApiUrl';

export type HttpMethod = 'DELETE' | 'GET' | 'PATCH' | 'POST';

type Factory<Product> = (store: StoreApi) => Product | Promise<Product>;

/** How the answer of a route is read. */
export type Codecs<Decoded, Payload> = {
  /** Says what the server sends. Made anew for every call, as it may depend on who is logged in. */
  makeDecoder: Factory<t.Decoder<unknown, Decoded>>;
  /** Turns that into what the store and the screens work with; left out where the two are the same. */
  makeMapper?: Factory<(decoded: Decoded) => Payload>;
};

/** One call that the marketplace answers. Without codecs its answer is handed on as it came. */
export type ApiRouteDefinition<Path extends string, Decoded, Payload = Decoded> = {
  /** Relative to the origin, with its parameters as in "users/:userId". */
  endpoint: Path;
  method: HttpMethod;
} & Partial<Codecs<Decoded, Payload>>;

/** Any of them. What the mapper takes is what the decoder gives. */
export type AnyApiRoute = {
  endpoint: string;
  method: HttpMethod;
  makeDecoder?: Factory<t.Decoder<unknown, unknown>>;
  makeMapper?: Factory<(decoded: never) => unknown>;
};

export const defineRoute = <const Path extends string, Decoded = unknown, Payload = Decoded>(
  method: HttpMethod,
  path: Path,
  codecs?: Codecs<Decoded, Payload>,
): ApiRouteDefinition<`api/v1/${Path}`, Decoded, Payload> => ({ ...codecs, endpoint: getApiUrl(path), method });
