import { createReducer } from '../createReducer';

export const INITIAL_URL_SET = 'INITIAL_URL_SET';
export const INITIAL_URL_UNSET = 'INITIAL_URL_UNSET';

export const setInitialURL = (initialURL: string | null | undefined) => ({
  type: INITIAL_URL_SET,
  payload: { initialURL },
});
export const unsetInitialURL = () => ({ type: INITIAL_URL_UNSET });

/** The address that the app was opened with; empty when there was none. */
export const initialURLReducer = createReducer<string>('', {
  [INITIAL_URL_SET]: (current, { initialURL }: { initialURL?: string | null }) => initialURL || current,
  [INITIAL_URL_UNSET]: () => '',
});
