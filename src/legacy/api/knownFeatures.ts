import { List } from '@/services/collections/immutable';

export const knownMerchantFeatureFlags = [
  'CALENDAR_PREFERENCE_NOTICE_DAYS',
  'DIRECT_CONTACT_REVAMP_NEW_DISPATCH_PREFERENCES',
  'MERCHANT_INBOX',
  'SKIP_PRICE_POLICIES_AS_MATCHING_CRITERIA',
] as const;

export const knownTagFeatureFlags = ['FILTER_BY_DISTANCE_ON_SERP', 'HIGHLIGHT_MERCHANT_LOCATION', 'SERP_PAGE'] as const;

/** The server also switches on what only other clients know. A missing list counts as empty. */
export const keepKnownFlags =
  <Flag extends string>(known: readonly Flag[]) =>
  (flags: List<string> = List()): List<Flag> =>
    flags.filter((flag): flag is Flag => (known as readonly string[]).includes(flag));
