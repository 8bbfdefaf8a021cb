import type { ApiAction, ApiRoute, RoutePayload, TokenAction } from '../api/ApiAction';
import type { ApiResponse } from '../api/ApiResponse';
import type { ThunkDescriptor } from './createThunk';
import type { NormalizedData, Schema } from './normalize';
import type { RootState } from './RootState';

export type PlainAction = { type: string; payload?: unknown; meta?: unknown };

/** Splits server records into the entity tables. */
export type NormalizeRequest = { NORMALIZE_ENTITIES: { payload: unknown; meta: { schema: Schema } } };

/** Always gives a promise, yet a plain action has changed the state by the time that `dispatch` returns. */
export type Dispatch = {
  <Result>(thunk: ThunkDescriptor<Result>): Promise<Result>;
  (request: NormalizeRequest): Promise<{ data: NormalizedData }>;
  /** The payload is what the route's decoder gives, or the JSON answer where the route has none. */
  <const Route extends ApiRoute>(call: ApiAction<Route>): Promise<ApiResponse<RoutePayload<Route>>>;
  <Payload = unknown>(call: ApiAction | TokenAction): Promise<ApiResponse<Payload>>;
  (action: PlainAction): Promise<void>;
};

export type GetState = () => RootState;

export type StoreApi = { dispatch: Dispatch; getState: GetState };

export type Middleware = (store: StoreApi) => (next: (action: unknown) => unknown) => (action: unknown) => unknown;
