import type { Instant, Uuid } from './primitives.ts';

export type Role = 'BACKOFFICE_OPERATOR' | 'CUSTOMER' | 'MERCHANT';

export type SocialProvider = 'facebook' | 'google';

export type PhoneType = 'LANDLINE' | 'MOBILE' | 'TOLL_FREE' | 'UNKNOWN';
export type ValidationStatus = 'INVALID' | 'PENDING' | 'VALID';
export type PhoneVerificationStatus = 'PENDING' | 'REJECTED' | 'VERIFIED';

/** A number that a customer left with a request. */
export type CustomerPhone = {
  number: string;
  validationStatus: ValidationStatus;
  verificationStatus: PhoneVerificationStatus;
  lastUpdatedAt: Instant;
  codeSentAt: Instant | null;
};

/** One installation of the app that receives push messages. */
export type Device = { id: number; vendorId: string; applicationId: string };

type Channels<Option> = { email: Option; push: Option; sms: Option };
type Switch = 'ANY' | 'NEVER';

export type NotificationSettings = {
  global: { marketing: boolean; whatsapp: boolean };
  /** Kept for everybody, but shown only to merchants. */
  merchant: {
    messages: Channels<Switch>;
    others: Channels<Switch>;
    requests: Channels<Switch | 'DAILY' | 'MONTHLY' | 'WEEKLY'>;
  };
};

export type User = {
  id: number;
  uuid: Uuid;
  email: string;
  /** Null for a customer who only ever posted a request. */
  password: string | null;
  name: string;
  surname: string;
  roles: Role[];
  canceled: boolean;
  passwordChangedAt: Instant | null;
  /** `only`: no account of the marketplace stands behind the social login. */
  social: { provider: SocialProvider; only: boolean } | null;
  /** When the user was last asked for a review of the app, by place. */
  reviewMarks: { leaveAReview: Instant | null; requestMaker: Instant | null };
  notifications: NotificationSettings;
  whatsappConsent: boolean;
  phones: CustomerPhone[];
  devices: Device[];
  /** "online" and "offline" are fixed; "heartbeat" follows the app's own reports. */
  presence: 'heartbeat' | 'offline' | 'online';
  lastHeartbeatAt: Instant | null;
};

/** An access and a refresh token of one login. */
export type Grant = {
  userId: number;
  clientId: string;
  accessToken: string;
  accessExpiresAt: Instant;
  refreshToken: string;
  /** When a newer refresh token took this one's place. */
  rotatedAt: Instant | null;
  revoked: boolean;
  impersonated: boolean;
  nonce: string;
  socialProvider: SocialProvider | null;
};

export type AuthorizationCode = {
  code: string;
  userId: number;
  clientId: string;
  redirectUri: string;
  codeChallenge: string;
  nonce: string;
  expiresAt: Instant;
  used: boolean;
  impersonated: boolean;
  socialProvider: SocialProvider | null;
};

/** Logs its owner in once, without a password. */
export type AutologinCode = { code: string; userId: number; expiresAt: Instant; used: boolean };

export type ResetToken = { token: string; userId: number; expiresAt: Instant; used: boolean };
