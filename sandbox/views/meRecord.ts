/*
 * Joins the user with their merchants and wallet in one record. The basic shapes come from
 * userRecord, merchantRecord and walletRecord; file keys are resolved here on top.
 */
import type { User } from '../data/types/accounts.ts';
import type { State } from '../data/types/state.ts';
import { merchantRecord } from './merchantRecord.ts';
import { uploadRecord } from './uploadRecord.ts';
import { userRecord } from './userRecord.ts';
import { walletRecord } from './walletRecord.ts';

/** The user with merchant profile and wallet in one, for the older client: it wants empty members left out. */
export function meRecord(state: State, user: User, impersonated = false) {
  const merchants = state.merchants.filter(({ userId }) => userId === user.id);
  const wallet = state.wallets.find(({ userId }) => userId === user.id);
  // The image and document members must follow the merchantRecord spread, because they replace the
  // bare file keys it returns. Without a wallet the member is missing altogether, not null.
  return {
    ...userRecord(user, impersonated),
    merchants: merchants.map((merchant) => ({
      ...merchantRecord(state, merchant),
      galleryImages: merchant.galleryImages.map((key) => uploadRecord(state, key)),
      profileImage: merchant.profileImage && uploadRecord(state, merchant.profileImage),
      verificationDocuments: merchant.verificationDocuments.map((key) => uploadRecord(state, key)),
    })),
    ...(wallet && { wallet: walletRecord(state, wallet) }),
  };
}
