import type { Tag } from '../data/types/catalogue.ts';
import type { State } from '../data/types/state.ts';

/** What most customers ask for, the most wanted first. */
export const popularTags = ({ tags }: State): Tag[] =>
  tags
    .filter(({ active, popularity }) => active && popularity !== null)
    .sort((one, other) => (one.popularity ?? 0) - (other.popularity ?? 0));
