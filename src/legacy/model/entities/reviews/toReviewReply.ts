import { Map as ImmutableMap, type MapOf } from 'immutable';
import { addDefaultsToModel } from '../addDefaultsToModel';
import { reviewStatuses } from './reviewVocabulary';

/** What a merchant answered. Until the moderators say otherwise it is approved. */
export type ReviewReply = MapOf<{ body: string; status: keyof typeof reviewStatuses }>;

const defaults = ImmutableMap<string, unknown>({ status: reviewStatuses.APPROVED });

export const toReviewReply = (reply: unknown): ReviewReply =>
  addDefaultsToModel({ defaults, model: reply }) as unknown as ReviewReply;
