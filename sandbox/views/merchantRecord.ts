/*
 * Builds a merchant's own profile, and offers the list of services and the page address that other
 * views of a merchant reuse. Services aren't stored with the merchant: they follow from the
 * preferences, through each preference's tag to the service of that tag. Files stay bare keys
 * here, and meRecord puts upload records in their place.
 */
import type { Merchant } from '../data/types/merchants.ts';
import type { State } from '../data/types/state.ts';
import { related } from '../state/find.ts';
import { ratingOf } from './rating.ts';

/** The services of the tags that the merchant answers to. */
export function servicesOf(state: State, merchantId: number): { id: number; name: string }[] {
  const tagIds = state.preferences
    .filter((preference) => preference.merchantId === merchantId)
    .map(({ tagId }) => tagId);
  // Several tags can belong to one service, so the set removes repeats: tags of the services 4, 4
  // and 7 give 4 and 7, in order of first appearance.
  const serviceIds = new Set(tagIds.map((tagId) => related(state.tags, tagId).serviceId));
  return [...serviceIds].map((serviceId) => {
    const { id, name } = related(state.services, serviceId);
    // Picks two members so that the rest of the stored service doesn't leak into the records.
    return { id, name };
  });
}

/** The merchant's page on the marketplace. */
export const merchantPage = (state: State, { slug }: Merchant): string => `${state.origin}/professionisti/${slug}`;

/** The merchant's own profile, with every member, as the newer client reads it. */
export function merchantRecord(state: State, merchant: Merchant) {
  const town = related(state.towns, merchant.locality.townId);
  const { address, latitude, longitude } = merchant.locality;
  // The breakdown by stars that ratingOf also returns is left out of this profile.
  const { average, reviewsCount } = ratingOf(state, merchant.id);
  // companyGroup and directContactTrial disappear when null, whereas members such as phone and
  // profileImage stay in the record with their empty value. A client may tell the two cases apart,
  // so keep the difference when adding members.
  return {
    id: merchant.id,
    uuid: merchant.uuid,
    name: merchant.name,
    dashboardVersion: merchant.dashboardVersion,
    activityType: merchant.activityType,
    activityYears: merchant.activityYears,
    description: merchant.description,
    features: merchant.features,
    galleryImages: merchant.galleryImages,
    interview: merchant.interview,
    links: { ...merchant.links, tarvelino: merchantPage(state, merchant) },
    locality: { address, city: town.city, latitude, longitude, province: { shortName: town.province.shortName } },
    maximumWorkingDistance: merchant.maximumWorkingDistance,
    phone: merchant.phone && {
      number: merchant.phone.number,
      type: merchant.phone.type,
      validationStatus: merchant.phone.validationStatus,
      verificationStatus: merchant.phone.verificationStatus,
    },
    profileImage: merchant.profileImage,
    services: servicesOf(state, merchant.id),
    taxCode: merchant.taxCode,
    vatCode: merchant.vatCode,
    verificationCounters: merchant.verificationCounters,
    verificationDocuments: merchant.verificationDocuments,
    verificationProcess: { status: merchant.verificationStatus },
    ...(merchant.companyGroup !== null && { companyGroup: merchant.companyGroup }),
    ...(merchant.directContactTrial !== null && { directContactTrial: merchant.directContactTrial }),
    directRequestPauseExpirationDate: merchant.directRequestPauseExpirationDate,
    firstQuote: merchant.firstQuote,
    rating: { average, reviewsCount },
  };
}
