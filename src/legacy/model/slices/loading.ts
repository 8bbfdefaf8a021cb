import { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../createReducer';

export const NATIVE_APP_LOADING_SET = 'NATIVE_APP_LOADING_SET';

/** Whether the loading overlay covers the whole app. */
export const loadingReducer = createReducer(ImmutableMap({ nativeApp: false as boolean }), {
  [NATIVE_APP_LOADING_SET]: (state, { loading }: { loading: boolean }) => state.set('nativeApp', loading),
});
