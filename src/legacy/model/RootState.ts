import type { rootReducer } from './rootReducer';

/** Everything that the app's screens share, as one immutable map of slices. */
export type RootState = ReturnType<ReturnType<typeof rootReducer>>;
