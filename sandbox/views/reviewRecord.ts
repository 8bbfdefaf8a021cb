/*
 * Shows a review with its author and tag spelled out instead of their ids.
 */
import type { Review } from '../data/types/merchants.ts';
import type { State } from '../data/types/state.ts';
import { related } from '../state/find.ts';
import { tagRecord } from './tagRecord.ts';

export function reviewRecord(state: State, { authorId, quoteId, tagId, ...review }: Review) {
  const { canceled, email, id, name, surname, uuid } = related(state.users, authorId);
  // Other stored members pass through unchanged, so a new one appears here too. A review without a
  // tag keeps the empty value as taxonomy.
  return {
    ...review,
    author: { canceled, email, id, name, surname, uuid },
    quote: quoteId,
    taxonomy: tagId && { tag: tagRecord(related(state.tags, tagId)) },
  };
}
