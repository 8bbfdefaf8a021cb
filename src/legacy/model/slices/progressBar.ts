import { Map as ImmutableMap } from 'immutable';
import { createReducer } from '../createReducer';

export const UI_PROGRESS_BAR_VALUE_SET = 'UI_PROGRESS_BAR_VALUE_SET';

/** How far the older request maker has come, in percent. */
export const progressBarReducer = createReducer(ImmutableMap({ value: 0 as number }), {
  [UI_PROGRESS_BAR_VALUE_SET]: (state, { value }: { value: number }) => state.set('value', value),
});
