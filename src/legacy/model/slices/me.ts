/*
 * Keeps the logged-in user, with wallet and merchants, in step with what happens elsewhere in the
 * app. Handlers are built from small wrappers: whenLoaded skips a user who is still null,
 * changeMerchants applies a change to each merchant, and changeUploads applies one to the first
 * merchant's images and documents. An upload first enters with UPLOAD_CREATED_OPTIMISTIC and is
 * later found again by its old path when UPLOAD_PERSISTED brings the final one.
 */
import { fromJS, Map as ImmutableMap, List } from 'immutable';
import { paymentMethods } from '../../constants/payments';
import { now } from '../../utils/date';
import { createReducer } from '../createReducer';
import { deepMerge } from '../deepMerge';
import { keepEqual } from '../entities/records';
import { mergeFields } from '../mergeFields';
import * as types from './meActions';
import type { Me, OwnMerchant, OwnServices, UploadRecord } from './meRecord';

type Updates = { updates: unknown };

/**
 * A flat purchase uses only flatExpiresAt; the price is kept only as part of an automatic
 * recharge.
 */
type Transaction = {
  autorecharge?: boolean;
  credits: number;
  flat?: boolean;
  flatExpiresAt?: string;
  paymentMethod: string;
  price?: unknown;
};

type Category = { category: string };

/** The profile's lists of uploads, by upload category. */
const uploadLists: Readonly<Record<string, 'galleryImages' | 'verificationDocuments'>> = {
  merchant_gallery_images: 'galleryImages',
  merchant_identitydocument: 'verificationDocuments',
};
/**
 * Stands apart from the lists above because a merchant has a single profile image, which is
 * replaced and not searched.
 */
const PROFILE_IMAGE = 'merchant_profile_image';

/** Without a user there is nothing to change. */
const whenLoaded =
  <Payload>(change: (me: Me, payload: Payload) => Me) =>
  (me: Me | null, payload: Payload): Me | null =>
    me && change(me, payload);

/**
 * The change runs for each merchant in the list; with an empty list it never runs.
 */
const changeMerchants = <Payload>(change: (merchant: OwnMerchant, payload: Payload) => OwnMerchant) =>
  whenLoaded((me, payload: Payload) =>
    me.update('merchants', (merchants) => merchants.map((merchant) => change(merchant, payload))),
  );

/** Uploads belong to the first merchant, who then stays as the only one. */
const changeUploads = <Payload extends Category>(
  changeList: (uploads: List<UploadRecord>, payload: Payload) => List<UploadRecord>,
  changeProfileImage: (merchant: OwnMerchant, payload: Payload) => OwnMerchant = (merchant) => merchant,
) =>
  whenLoaded((me, payload: Payload) => {
    const merchant = me.get('merchants').first();
    // Undefined for the profile image as well as for categories that don't belong to the profile,
    // such as message; the next check tells these apart.
    const list = uploadLists[payload.category];
    if (!merchant || !(list || payload.category === PROFILE_IMAGE)) return me;
    const changed = list
      ? merchant.update(list, (uploads) => changeList(uploads, payload))
      : changeProfileImage(merchant, payload);
    // Compared by identity: a change that hands back the same merchant leaves the user, and any
    // further merchants, as they were. This is what happens when a profile image is removed, since
    // the default changeProfileImage returns its merchant.
    return changed === merchant ? me : me.set('merchants', List([changed]));
  });

/**
 * Returns early for a bank transfer and for a flat rate, so neither adds credits nor clears the
 * debt. The order matters: a flat rate paid by bank transfer must change nothing.
 */
const pay = (me: Me, transaction: Transaction): Me => {
  const { autorecharge, credits, flat, flatExpiresAt, paymentMethod, price } = transaction;
  // A bank transfer counts only when the money has arrived.
  if (paymentMethod === paymentMethods.BANK_TRANSFER) return me;
  if (flat) return me.mergeIn(['wallet'], { flatExpiresAt, hasActiveFlat: true });
  // Replaces the whole autorecharge map, so settings from an earlier one don't linger. fromJS also
  // converts a nested price.
  const recharged = autorecharge
    ? me.setIn(['wallet', 'autorecharge'], fromJS({ active: true, canActivate: false, credits, paymentMethod, price }))
    : me;
  // Missing credits count as 0. With 10 held and 50 bought the wallet ends at 60, and insolvent
  // turns false whatever the sum.
  return recharged
    .updateIn(['wallet', 'credits'], 0, (held) => Number(held) + credits)
    .setIn(['wallet', 'insolvent'], false);
};

/**
 * Serves both the optimistic and the confirmed update. The updates arrive as plain objects, and
 * fromJS makes them Immutable so that nested maps can be merged field by field.
 */
const mergeIntoMerchants = changeMerchants((merchant, { updates }: Updates) => deepMerge(merchant, fromJS(updates)));

type Persisted = Category & { newPath: string; oldPath: string; urls: unknown };

/**
 * Fields other than these four stay on the upload. The empty map stands in when a merchant has no
 * profile image yet; uploads from a list are always present.
 */
const persist = (upload: UploadRecord | undefined, { newPath, urls }: Persisted): UploadRecord =>
  mergeFields(upload ?? (ImmutableMap() as UploadRecord), {
    path: newPath,
    pending: false,
    persisted: true,
    urls: fromJS(urls) as ImmutableMap<string, string>,
  });

/** The user who is logged in; null until loaded. One of the entities. */
export const meReducer = createReducer<Me | null>(null, {
  [types.ME_GOT]: keepEqual<Me | null>,
  [types.ME_PASSWORD_CHANGED]: whenLoaded((me, { passwordChangedAt }: { passwordChangedAt: string }) =>
    me.set('passwordChangedAt', passwordChangedAt),
  ),
  [types.ME_UPDATED_OPTIMISTIC]: whenLoaded((me, { updates }: Updates) => deepMerge(me, fromJS(updates))),
  [types.ME_APP_FEEDBACK_LEFT]: whenLoaded((me, { touchpoint }: { touchpoint: string }) =>
    me.setIn(['analytics', 'mobileAppReview', `${touchpoint}At`], now()),
  ),
  [types.AUTORECHARGE_DEACTIVATED]: whenLoaded((me) => me.deleteIn(['wallet', 'autorecharge'])),
  [types.AUTORECHARGE_TRIGGERED]: whenLoaded((me) => me.setIn(['wallet', 'insolvent'], false)),
  [types.AUTORECHARGE_UPDATED_OPTIMISTIC]: whenLoaded((me, { paymentMethod }: { paymentMethod: string }) =>
    me.setIn(['wallet', 'autorecharge', 'paymentMethod'], paymentMethod),
  ),
  [types.INSOLVENCY_ACTIVATED]: whenLoaded((me) => me.setIn(['wallet', 'insolvent'], true)),
  TRANSACTION_CREATED: whenLoaded(pay),

  UPLOAD_CREATED_OPTIMISTIC: changeUploads(
    (uploads, { upload }: Category & { upload: UploadRecord }) => uploads.push(upload),
    (merchant, { upload }) => merchant.set('profileImage', upload),
  ),
  UPLOAD_PERSISTED: changeUploads(
    (uploads, payload: Persisted) =>
      uploads.map((upload) => (upload.get('path') === payload.oldPath ? persist(upload, payload) : upload)),
    (merchant, payload) => merchant.set('profileImage', persist(merchant.get('profileImage'), payload)),
  ),
  UPLOADS_REMOVED: changeUploads((uploads, { paths }: Category & { paths: Iterable<string> }) => {
    // The paths may be any iterable, a List or an array. Collecting them once gives a quick lookup
    // for each upload and avoids reading the iterable again.
    const removed = new Set(paths);
    return uploads.filterNot((upload) => removed.has(upload.get('path')));
  }),

  MERCHANT_UPDATED: mergeIntoMerchants,
  MERCHANT_UPDATED_OPTIMISTIC: mergeIntoMerchants,
  [types.MERCHANT_PHONE_VERIFIED]: changeMerchants((merchant) =>
    merchant
      .setIn(['phone', 'verificationStatus'], 'VERIFIED')
      .updateIn(['verificationCounters', 'phone'], 0, (count) => Number(count ?? 0) + 1),
  ),
  MERCHANT_VERIFICATION_STATUS_GOT: changeMerchants((merchant, { status }: { status: string }) =>
    merchant.setIn(['verificationProcess', 'status'], status),
  ),
  MERCHANT_SERVICES_UPDATED_OPTIMISTIC: changeMerchants(
    (merchant, { updates: { services } }: { updates: { services: unknown } }) =>
      merchant.set('services', fromJS(services) as OwnServices),
  ),
});
