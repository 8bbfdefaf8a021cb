import type { MerchantPhoneType, MerchantPhoneVerificationStatus } from '../constants/merchantPhones';
import type { MapShape } from './MapShape';

/** Several calls and entities bring phone records: what the components for phones need of any of them. */

export type CustomerPhonePropTypes = MapShape<{ number: string; verified: boolean }>;

export type MerchantPhonePropTypes = MapShape<{
  number: string;
  type?: MerchantPhoneType;
  verificationCode?: string;
  verificationStatus?: MerchantPhoneVerificationStatus;
}>;
