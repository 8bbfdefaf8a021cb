import type { Instant } from '../data/types/primitives.ts';
import type { State } from '../data/types/state.ts';

/** The server's clock runs on from the moment that it was started with. */
export const currentTime = (state: State): Date => new Date(Date.now() + state.clockOffset);

export const currentInstant = (state: State): Instant => currentTime(state).toISOString();

export const isPast = (state: State, instant: Instant): boolean => Date.parse(instant) <= currentTime(state).getTime();

export const secondsFromNow = (state: State, seconds: number): Instant =>
  new Date(currentTime(state).getTime() + seconds * 1000).toISOString();
