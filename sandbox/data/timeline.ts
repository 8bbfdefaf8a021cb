import type { Instant } from './types/primitives.ts';

type Distance = { days?: number; hours?: number; minutes?: number };

const milliseconds = ({ days = 0, hours = 0, minutes = 0 }: Distance) => ((days * 24 + hours) * 60 + minutes) * 60_000;

/** Moments before and after one that stands still, so that a request of yesterday is always of yesterday. */
export type Timeline = { now: Instant; ago: (distance: Distance) => Instant; ahead: (distance: Distance) => Instant };

export function createTimeline(now: Instant): Timeline {
  const start = Date.parse(now);
  return {
    now,
    ago: (distance) => new Date(start - milliseconds(distance)).toISOString(),
    ahead: (distance) => new Date(start + milliseconds(distance)).toISOString(),
  };
}
