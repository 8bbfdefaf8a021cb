export type ApiRoute = {
  domain: string;
  name: string;
  /** Fill the placeholders of the route's path. */
  params?: Readonly<Record<string, string | number>>;
  query?: Readonly<Record<string, unknown>>;
};

/** One call to the marketplace, dispatched like any other action. */
export type ApiAction = {
  API: {
    /** Send the user's token; the default. */
    auth?: boolean;
    headers?: Readonly<Record<string, string>>;
    route: ApiRoute;
    body?: unknown;
  };
};

/** A request for tokens: `strategy` and the form fields that go with it. */
export type TokenAction = { AUTH2: { payload: Readonly<Record<string, unknown> & { strategy: string }> } };
