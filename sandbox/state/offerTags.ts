import { createPreference } from '../data/preferences.ts';
import type { Merchant } from '../data/types/merchants.ts';
import type { State } from '../data/types/state.ts';
import { showToMerchants } from './changeRequestStatus.ts';
import { related } from './find.ts';
import { takesQuotes } from './takesQuotes.ts';

/** Makes these the tags that the merchant answers to. What is kept keeps its settings; what is new fills the inbox. */
export function offerTags(state: State, merchant: Merchant, tagIds: readonly number[]): void {
  const isOwn = ({ merchantId }: { merchantId: number }) => merchantId === merchant.id;
  const known = new Set(state.preferences.filter(isOwn).map(({ tagId }) => tagId));
  const added = new Set(tagIds.filter((tagId) => !known.has(tagId)));
  state.preferences = [
    ...state.preferences.filter((preference) => !isOwn(preference) || tagIds.includes(preference.tagId)),
    ...[...added].map((tagId) => createPreference(merchant.id, tagId)),
  ];
  for (const request of state.requests) {
    if (added.has(request.tagId) && takesQuotes(state, request)) showToMerchants(state, request, [merchant]);
  }
}

/** The same by services: a new one brings all its tags, a known one those that the merchant has of it. */
export function offerServices(state: State, merchant: Merchant, serviceIds: readonly number[]): void {
  const ownTags = state.preferences
    .filter(({ merchantId }) => merchantId === merchant.id)
    .map(({ tagId }) => related(state.tags, tagId));
  const tagsOf = (serviceId: number) => {
    const kept = ownTags.filter((tag) => tag.serviceId === serviceId);
    return kept.length > 0 ? kept : state.tags.filter((tag) => tag.active && tag.serviceId === serviceId);
  };
  offerTags(
    state,
    merchant,
    serviceIds.flatMap((serviceId) => tagsOf(serviceId).map(({ id }) => id)),
  );
}
