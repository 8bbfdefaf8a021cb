import type { StoreApi } from './Dispatch';

/** One run of an asynchronous operation, waiting to be dispatched. */
export type ThunkDescriptor<Result = unknown> = {
  name: string;
  /** Listed in the `actions` slice while it runs. */
  observable: boolean;
  params: readonly unknown[];
  thunk: (...params: never[]) => (store: StoreApi) => Result | Promise<Result>;
  signature: 'THUNK';
  type: 'THUNK';
};

type Options = { name?: string; observable?: boolean };

/**
 * Makes an operation on the store: `createThunk((id) => async ({ dispatch, getState }) => …)({ name: 'ME_GOT' })` gives
 * the maker of its descriptors. Name it after the action that it dispatches on success.
 */
export const createThunk =
  <Params extends unknown[], Result>(thunk: (...params: Params) => (store: StoreApi) => Result | Promise<Result>) =>
  ({ name = 'ANONYMOUS_THUNK', observable = false }: Options = {}) =>
  (...params: Params): ThunkDescriptor<Result> => ({
    name,
    observable,
    params,
    // The descriptor holds the parameters that belong to its operation, so their types needn't be known any more.
    thunk: thunk as unknown as ThunkDescriptor<Result>['thunk'],
    signature: 'THUNK',
    type: 'THUNK',
  });

export const isThunk = (action: unknown): action is ThunkDescriptor =>
  typeof action === 'object' && action !== null && 'signature' in action && action.signature === 'THUNK';
