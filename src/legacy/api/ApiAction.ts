import type { apiRoutes } from './apiRoutes';
import type { Codecs } from './defineRoute';

type Domains = typeof apiRoutes;

type ParamNames<Path> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamNames<Rest>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

type RouteOf<Domain extends keyof Domains, Name extends keyof Domains[Domain]> = {
  domain: Domain;
  name: Name;
  query?: Readonly<Record<string, unknown>>;
} & (Domains[Domain][Name] extends { endpoint: infer Path }
  ? [ParamNames<Path>] extends [never]
    ? { params?: undefined }
    : { params: Readonly<Record<ParamNames<Path>, string | number>> }
  : never);

/** A call by its name in the registry, with the parameters that its path asks for. */
export type ApiRoute = {
  [Domain in keyof Domains]: { [Name in keyof Domains[Domain]]: RouteOf<Domain, Name> }[keyof Domains[Domain]];
}[keyof Domains];

/** What a successful answer holds; `unknown` where the route decodes nothing. */
export type ApiPayload<Domain extends keyof Domains, Name extends keyof Domains[Domain]> =
  Domains[Domain][Name] extends Partial<Codecs<infer Decoded, infer Payload>>
    ? unknown extends Payload
      ? Decoded
      : Payload
    : unknown;

/** The same of a call's own route. */
export type RoutePayload<Route extends ApiRoute> = Route extends { domain: infer Domain; name: infer Name }
  ? Domain extends keyof Domains
    ? Name extends keyof Domains[Domain]
      ? ApiPayload<Domain, Name>
      : never
    : never
  : never;

/** One call to the marketplace, dispatched like any other action. */
export type ApiAction<Route extends ApiRoute = ApiRoute> = {
  API: {
    /** Send the user's token; the default. */
    auth?: boolean;
    headers?: Readonly<Record<string, string>>;
    route: Route;
    body?: unknown;
  };
};

/** A request for tokens: how they are got, and the form fields that go with it. */
export type TokenAction = {
  AUTH2: {
    payload:
      | { strategy: 'authorization_code'; code: string; code_verifier: string; redirect_uri: string }
      | { strategy: 'refresh_token'; refresh_token: string };
  };
};
