/*
 * Builds the public profile of a merchant, with the tags they offer and how often they were hired
 * for each. The preferences decide which tags appear; countHires then goes through the quotes once
 * per preference. File keys become upload records, and the rating comes from ratingOf with its
 * full breakdown. Since the record is public, members such as phone, tax code and verification
 * documents are absent and must stay so.
 */
import type { Merchant, Preference } from '../data/types/merchants.ts';
import type { State } from '../data/types/state.ts';
import { related } from '../state/find.ts';
import { merchantPage } from './merchantRecord.ts';
import { ratingOf } from './rating.ts';
import { uploadRecord } from './uploadRecord.ts';

/** How often the merchant was hired for jobs of the tag. */
const countHires = (state: State, { merchantId, tagId }: Preference) =>
  state.quotes.filter(
    (quote) =>
      quote.merchantId === merchantId &&
      quote.status === 'HIRED' &&
      related(state.requests, quote.requestId).tagId === tagId,
  ).length;

/**
 * A quote doesn't name its tag in this count: it is reached through the request that the quote
 * answers. Hires for the merchant's other tags therefore don't add to this one.
 */
function offeredTag(state: State, preference: Preference) {
  const { id, uuid, name, governmentIncentives } = related(state.tags, preference.tagId);
  // The distance is reduced to two cases: 'unlimited' becomes 'country', and any other value
  // becomes 'limitedArea' without telling how far.
  return {
    id,
    uuid,
    name,
    hiresCount: countHires(state, preference),
    governmentIncentives,
    workingDistance: { target: preference.maximumWorkingDistance === 'unlimited' ? 'country' : 'limitedArea' },
  };
}

/** A merchant as everybody may see them: nothing here needs a login. */
export const publicMerchantRecord = (state: State, merchant: Merchant) => ({
  id: merchant.id,
  uuid: merchant.uuid,
  userUuid: related(state.users, merchant.userId).uuid,
  slug: merchant.slug,
  name: merchant.name,
  activityYears: merchant.activityYears ?? 0,
  description: merchant.description,
  directRequestPauseExpirationDate: merchant.directRequestPauseExpirationDate,
  certifiedTags: merchant.certifiedTags,
  galleryImages: merchant.galleryImages.map((key) => uploadRecord(state, key)),
  profileImage: merchant.profileImage && uploadRecord(state, merchant.profileImage),
  interview: merchant.interview,
  links: { tarvelino: merchantPage(state, merchant) },
  locality: {
    address: merchant.locality.address,
    city: related(state.towns, merchant.locality.townId).city,
    latitude: merchant.locality.latitude,
    longitude: merchant.locality.longitude,
  },
  maximumWorkingDistance: merchant.maximumWorkingDistance,
  prospect: merchant.prospect,
  rating: ratingOf(state, merchant.id),
  badges: { topPro: merchant.topPro },
  topPro: merchant.topPro.length > 0,
  verified: merchant.verificationStatus === 'VERIFIED',
  tags: state.preferences
    .filter(({ merchantId }) => merchantId === merchant.id)
    .map((preference) => offeredTag(state, preference)),
});
