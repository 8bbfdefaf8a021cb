import type { PhoneType, PhoneVerificationStatus, ValidationStatus } from './accounts.ts';
import type { Location } from './places.ts';
import type { FileKey, Instant, Uuid } from './primitives.ts';

export type WorkingDistance = '5' | '10' | '20' | '50' | '100' | '200' | '300' | 'unlimited';

export type InterviewAnswer = 'first' | 'second' | 'third' | 'fourth' | 'fifth';

export type VerificationStatus = 'INVALID_DATA' | 'MISSING_INFO' | 'PENDING' | 'VERIFIED' | 'WAITING_FOR_INFO';

export type MerchantPhone = {
  number: string;
  type: PhoneType;
  validationStatus: ValidationStatus;
  verificationStatus: PhoneVerificationStatus;
  /** What the owner of a landline types during the verification call. */
  verificationCode: string | null;
  /** A landline counts as verified a while after the app first asked for it. */
  firstReadAt: Instant | null;
};

export type DirectContactTrial = {
  status: 'ACTIVE' | 'CONVERTED' | 'FINISHED' | 'INAPPLICABLE' | 'NOT_CONVERTED' | 'NOT_VIABLE' | 'PROPOSED' | 'VIABLE';
  amountOfAvailableFreeQuotes?: number;
  totalAmountOfFreeQuotes?: number;
};

/** The services that a merchant offers are those of the merchant's preferences. */
export type Merchant = {
  id: number;
  uuid: Uuid;
  userId: number;
  slug: string;
  name: string;
  dashboardVersion: 0 | 1;
  activityType: 'PERSONAL' | 'PRIVATE' | null;
  activityYears: number | null;
  companyGroup: string | null;
  description: string | null;
  features: string[];
  interview: Record<InterviewAnswer, string | null> | null;
  links: { facebook: string | null; linkedin: string | null; website: string | null };
  locality: Location;
  maximumWorkingDistance: WorkingDistance | null;
  phone: MerchantPhone | null;
  profileImage: FileKey | null;
  galleryImages: FileKey[];
  verificationDocuments: FileKey[];
  taxCode: string | null;
  vatCode: string | null;
  verificationStatus: VerificationStatus;
  verificationCounters: { fiscalIdentifier: number; phone: number };
  directContactTrial: DirectContactTrial | null;
  directRequestPauseExpirationDate: Instant | null;
  firstQuote: boolean;
  /** Messages that came before don't count as new any more. */
  inboxOpenedAt: Instant | null;
  eligibleForPPE: boolean;
  /** Listed without having signed up. */
  prospect: boolean;
  /** Tags in which the merchant's skills were checked. */
  certifiedTags: Uuid[];
  topPro: { type: 'FIRST_SEMESTER' | 'YEAR'; year: number }[];
};

export type Review = {
  id: number;
  uuid: Uuid;
  merchantId: number;
  authorId: number;
  quoteId: number | null;
  tagId: number | null;
  rating: 1 | 2 | 3 | 4 | 5;
  comment: string | null;
  createdAt: Instant;
  status: 'APPROVED' | 'BLOCKED' | 'NEW';
  reply: { body: string; status: 'APPROVED' | 'REJECTED' } | null;
  verified: boolean;
};

export type PreferredDistance =
  | '1'
  | '2'
  | '3'
  | '4'
  | '5'
  | '6'
  | '7'
  | '8'
  | '9'
  | '10'
  | '15'
  | '20'
  | '25'
  | '30'
  | '35'
  | '40'
  | '45'
  | '50'
  | '60'
  | '70'
  | '80'
  | '90'
  | '100'
  | '150'
  | '200'
  | '250'
  | '300'
  | 'unlimited';

export type PricedQuestion = {
  uuid: Uuid;
  label: string;
  answers: { uuid: Uuid; label: string; price: { amount: number | null; type: string } }[];
};
type Nested<Inner> = { uuid: Uuid; label: string; answers: { uuid: Uuid; label: string; question: Inner }[] };

/** What a job costs, by one question or by questions nested up to three deep. */
export type PricePolicy =
  | { type: '1D'; question: PricedQuestion }
  | { type: '2D'; question: Nested<PricedQuestion> }
  | { type: '3D'; question: Nested<Nested<PricedQuestion>> };

/** Credits a merchant wants to spend on one tag, and what they bring. */
export type Budget = {
  credits: {
    budget: { current: number; max: number; min: number; next: number | null };
    forecasted: { outstanding: number; total: number };
    left: number;
    used: number;
  };
  multipliers: { maxQuoteEngagement: number; minQuoteEngagement: number; numQuote: number };
  quotes: { done: number; outstanding: number };
};

/** A merchant's settings for one tag. */
export type Preference = {
  merchantId: number;
  tagId: number;
  maximumWorkingDistance: PreferredDistance;
  calendarPreference: { kind: 'ALWAYS' | 'DAILY'; unavailabilities: string[][] } | null;
  jobPreference: {
    questions: { uuid: Uuid; label: string; answers: { uuid: Uuid; label: string; accepted: boolean }[] }[];
  } | null;
  pricePolicies: PricePolicy[];
  budget: Budget;
};
