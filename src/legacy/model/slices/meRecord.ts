/*
 * Describes, through types alone, the logged-in user and what belongs to them. `Me` is the root:
 * it holds a list of `OwnMerchant` and an optional `Wallet`, and each merchant holds
 * `UploadRecord`s for its gallery, profile image and verification documents. The records are
 * immutable maps, so a field is read with `get` and a change gives a new record instead of
 * altering the old one.
 */
import type { Map as ImmutableMap, List, MapOf } from 'immutable';
import type { Role } from '../roles';

export type UploadRecord = MapOf<{
  mimeType?: string;
  name: string;
  path: string;
  pending?: boolean;
  persisted?: boolean;
  urls?: ImmutableMap<string, string>;
}>;

/**
 * Shared by the full and the discounted price, so both carry the same three amounts.
 */
type Price = MapOf<{ grossAmount: number; netAmount: number; vatAmount: number }>;

export type Wallet = MapOf<{
  autorecharge?: MapOf<{
    active?: boolean;
    canActivate: boolean;
    credits?: number;
    paymentMethod?: 'PAYPAL' | 'STRIPE';
    price?: MapOf<{ discountAmount: number; discountPercentage: number; discounted: Price; full: Price }>;
  }>;
  credits: number;
  creditsInCents: number;
  flatExpiresAt?: string;
  hasActiveFlat: boolean;
  hasPaid: boolean;
  insolvent?: boolean;
}>;

export type OwnServices = List<MapOf<{ id: string; name: string }>>;

/** The profile of a merchant as its owner sees it. */
export type OwnMerchant = MapOf<{
  activityType?: 'PERSONAL' | 'PRIVATE';
  activityYears?: number;
  companyGroup?: string;
  dashboardVersion?: 0 | 1;
  description: string;
  /**
   * Can be missing or null, so a reader has to allow for both.
   */
  directRequestPauseExpirationDate?: string | null;
  features: List<string>;
  firstQuote?: boolean;
  galleryImages: List<UploadRecord>;
  id: string;
  /**
   * Five named answers rather than a list, each optional by itself: `first` and `third` without
   * `second` is a valid record.
   */
  interview?: MapOf<{ fifth?: string; first?: string; fourth?: string; second?: string; third?: string }>;
  links: MapOf<{ facebook?: string; linkedin?: string; tarvelino: string; website?: string }>;
  locality: MapOf<{
    address?: string;
    city?: string;
    latitude: number;
    longitude: number;
    province: MapOf<{ shortName: string }>;
  }>;
  maximumWorkingDistance?: string;
  name: string;
  phone?: MapOf<{
    number: string;
    type: 'LANDLINE' | 'MOBILE' | 'TOLL_FREE' | 'UNKNOWN';
    /**
     * Separate from `verificationStatus`: the type allows a number that is `VALID` here and still
     * `PENDING` there.
     */
    validationStatus: 'INVALID' | 'PENDING' | 'VALID';
    verificationStatus: 'PENDING' | 'REJECTED' | 'VERIFIED';
  }>;
  profileImage?: UploadRecord;
  rating?: MapOf<{ average: number; reviewsCount: number }>;
  services: OwnServices;
  taxCode?: string;
  uuid: string;
  vatCode?: string;
  verificationCounters?: MapOf<{ fiscalIdentifier?: number; phone?: number }>;
  verificationDocuments: List<UploadRecord>;
  verificationProcess: MapOf<{
    status: 'INVALID_DATA' | 'MISSING_INFO' | 'PENDING' | 'VERIFIED' | 'WAITING_FOR_INFO';
  }>;
}>;

/** The user who is logged in. */
export type Me = MapOf<{
  analytics?: MapOf<{ mobileAppReview?: MapOf<{ leaveAReviewAt?: string; requestMakerAt?: string }> }>;
  email: string;
  id: string;
  /** A back-office operator acts as this user. */
  impersonated?: boolean;
  /** One merchant, or none. */
  merchants: List<OwnMerchant>;
  name: string;
  passwordChangedAt?: string;
  roles: List<Role>;
  surname: string;
  uuid: string;
  /**
   * Optional, so code that reads credits through `Me` has to allow for a user without a wallet.
   */
  wallet?: Wallet;
}>;
