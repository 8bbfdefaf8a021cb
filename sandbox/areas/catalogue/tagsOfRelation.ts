/*
 * Picks the active tags that belong to one thing, which a query parameter such as `service=12`
 * names. A table maps each parameter to a test on tags, and tagsOfRelation filters with the test
 * of the first parameter that is present.
 */
import type { Tag } from '../../data/types/catalogue.ts';
import type { State } from '../../data/types/state.ts';
import type { Call } from '../../http/Area.ts';
import { errorCodes, Refusal } from '../../http/Refusal.ts';
import { findByIdentifier, related } from '../../state/find.ts';

const groupOf = (state: State, { serviceId }: Tag) =>
  related(state.serviceGroups, related(state.services, serviceId).groupId);

const relations: Record<string, (state: State, id: string) => (tag: Tag) => boolean> = {
  service: (_, id) => (tag) => String(tag.serviceId) === id,
  group: (state, id) => (tag) => String(groupOf(state, tag).id) === id,
  category: (state, id) => (tag) => String(groupOf(state, tag).categoryId) === id,
  merchant: (state, id) => (tag) => {
    // An unknown merchant gives undefined here, so the answer is an empty list and not a refusal.
    const merchantId = findByIdentifier(state.merchants, id)?.id;
    return state.preferences.some((preference) => preference.merchantId === merchantId && preference.tagId === tag.id);
  },
  // No partner has a page here.
  partnerLandingPage: () => () => false,
};

/** The tags on a branch of the catalogue or of a merchant, whichever the query names. */
export function tagsOfRelation(call: Call): Tag[] {
  const { state } = call.var;
  // The order of the table settles a query with several names: with both service and merchant,
  // only service counts.
  for (const [relation, belongsTo] of Object.entries(relations)) {
    const id = call.req.query(relation);
    if (id !== undefined) return state.tags.filter((tag) => tag.active).filter(belongsTo(state, id));
  }
  throw new Refusal(400, `The query names none of ${Object.keys(relations)}`, errorCodes.missingParameter);
}
