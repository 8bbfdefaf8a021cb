/*
 * Describes a merchant's record and makes it from what the server sends. toMerchant hands the raw
 * value to getInstance together with the defaults and map, and map in turn has the interview and
 * the locality made into records of their own. Ids that arrive as numbers leave as text, which is
 * what the tables are keyed by.
 */
import { type Map as ImmutableMap, List, type MapOf, type OrderedMap } from 'immutable';
import type { MerchantPhoneVerificationStatus } from '../../../constants/merchantPhones';
import type { ActivityType, MerchantVerificationProcessStatus } from '../../../constants/merchants';
import { trim } from '../../../utils/text';
import { BaseModel, getInstance } from '../getInstance';
import { toText } from '../toText';
import { type InterviewModel, toInterview } from './InterviewModel';
import { type LocalityModel, toLocality } from './LocalityModel';

/**
 * A merchant as customers see them. A merchant who came with a quote has the paths of uploads; one whose public profile
 * was read has the pictures themselves, and reviews by uuid.
 */
export type MerchantModel = MapOf<{
  activityType?: ActivityType;
  activityYears?: number;
  badges?: MapOf<{ topPro: List<MapOf<{ type: 'FIRST_SEMESTER' | 'YEAR'; year: number }>> }>;
  certifiedTags?: List<string>;
  companyGroup?: string;
  description?: string;
  eligibleForPPE?: boolean;
  firstQuote?: boolean;
  galleryImages?: List<string | ImmutableMap<string, unknown>>;
  id: string;
  interview: InterviewModel;
  links: MapOf<{ facebook?: string; linkedin?: string; other?: string; tarvelino: string; website?: string }>;
  locality: LocalityModel;
  maximumWorkingDistance?: string;
  name: string;
  phone?: MapOf<{
    number: string;
    verificationCode?: string;
    verificationStatus: MerchantPhoneVerificationStatus;
  }>;
  profileImage?: string | MapOf<{ urls?: MapOf<{ m?: string; source: string }> }>;
  rating?: MapOf<{
    average: number;
    reviewsCount: number;
    stats: List<MapOf<{ percentage: number; rating: number; reviews: number }>>;
  }>;
  reviews?: OrderedMap<string, ImmutableMap<string, unknown>>;
  services?: List<MapOf<{ id: string; name: string }>>;
  slug?: string;
  tags: List<ImmutableMap<string, unknown>>;
  taxCode?: string;
  topPro?: boolean;
  user?: string;
  userUuid?: string | null;
  uuid: string;
  vatCode?: string;
  verificationCounters?: MapOf<{ fiscalIdentifier?: number; phone?: number }>;
  verificationDocuments?: List<string>;
  verificationProcess?: MapOf<{ status: MerchantVerificationProcessStatus }>;
  verified?: boolean;
}>;

/**
 * The interview has no default here, since map makes one for every merchant.
 */
export const MerchantModel = BaseModel.merge({ firstQuote: false, tags: List() });

/**
 * Names just the fields that map reads; the others pass through its spread as they came.
 */
type ServerMerchant = {
  activityYears?: number | null;
  description?: string | null;
  id: number;
  interview?: object | null;
  locality?: object | null;
  services?: ReadonlyArray<{ id: number; name: string }> | null;
  user?: number | null;
};

/**
 * The overrides must follow the spread, or the raw values would win. Zero years of activity become
 * undefined, like unknown ones, and missing services become an empty list. A missing interview is
 * read as an empty object because getInstance makes an empty record of null, without the five
 * empty answers. A merchant with id 7 and service id 3 comes out with '7' and '3'.
 */
export const map = (merchant: ServerMerchant) => ({
  ...merchant,
  activityYears: merchant.activityYears || undefined,
  description: trim(merchant.description),
  id: toText(merchant.id),
  interview: toInterview(merchant.interview ?? {}),
  locality: merchant.locality && toLocality(merchant.locality),
  services: (merchant.services ?? []).map((service) => ({ ...service, id: toText(service.id) })),
  user: toText(merchant.user),
});

/**
 * A raw value of null or undefined gives an empty record, with neither an id nor the defaults.
 */
export const toMerchant = (raw: unknown): MerchantModel => getInstance(raw, MerchantModel, map);
