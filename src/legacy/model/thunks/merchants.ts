/*
 * Reads and changes merchant profiles. Thunks for the user's own profile take the merchant's id
 * from the store and throw if there is none, while those for other merchants get an id or uuid
 * from the caller. Changes come in two kinds: one waits for the server and merges its answer, the
 * other updates the store first and relies on `changeOptimistically` to undo a refused change. In
 * both, what is sent and what is stored are prepared separately, because the store holds some
 * fields in another form.
 */
import type { ApiAction } from '../../api/ApiAction';
import { pruneFalsyKeys } from '../../utils/record';
import { createThunk } from '../createThunk';
import { MERCHANT_GOT } from '../entities/merchants/merchantActions';
import { toText } from '../entities/toText';
import type { RootState } from '../RootState';
import { merchantSelectorByMe } from '../selectors/merchants';
import type { OwnMerchant } from '../slices/meRecord';
import { changeOptimistically } from './changeOptimistically';

type Updates = Readonly<Record<string, unknown>>;

/** The profile of the merchant who is logged in. */
export const getOwnMerchant = (state: RootState): OwnMerchant => {
  // Throwing here lets callers read `id` and `uuid` without a null check. In an async thunk it
  // becomes a rejected promise, before any request goes out.
  const merchant = merchantSelectorByMe()(state);
  if (!merchant) throw new Error('The user has no merchant profile.');
  return merchant;
};

const callUpdate = (state: RootState, body: unknown): ApiAction => {
  const params = { merchantId: getOwnMerchant(state).get('id') };
  return { API: { body, route: { domain: 'merchants', name: 'UPDATE', params } } };
};

const refuseLists = ({ galleryImages, services }: Updates): void => {
  // The test is for truthiness: null or undefined passes, but an empty array is truthy and is
  // refused as well.
  if (services || galleryImages) {
    throw new Error('You should not use this action for updating "services" or "galleryImages"');
  }
};

/** What may be merged into the stored profile: it holds uploads and services in another form. */
const toProfileFields = (updates: Updates): Updates => {
  // The named fields are picked out just to keep them from `fields`. Pruning drops empty values
  // such as null and '', so they cannot overwrite stored ones, yet `false` survives: an answer
  // with `firstQuote: false` does reach the profile.
  const { coverImage, galleryImages, profileImage, services, verificationDocuments, ...fields } =
    pruneFalsyKeys(updates);
  return fields;
};

export const getUpdateMerchantOptimisticAction = ({
  state,
  type,
  updates,
}: {
  state: RootState;
  type: string;
  updates: unknown;
}) => {
  // Both keys go along, so a reducer can find the merchant by id or by uuid.
  const merchant = getOwnMerchant(state);
  return { type, payload: { merchantId: merchant.get('id'), merchantUuid: merchant.get('uuid'), updates } };
};

/** Changes the profile once the server has agreed. */
export const updateMerchantNonOptimistic = createThunk((updates: Updates) => async ({ dispatch, getState }) => {
  refuseLists(updates);
  // Taken before the call, so the answer is filed under the merchant for whom it was asked,
  // whatever the state holds by then.
  const merchantId = getOwnMerchant(getState()).get('id');
  const response = await dispatch(callUpdate(getState(), updates));
  if (response.ok) {
    // An id in the answer may be a number while the store keeps text, so it passes through
    // `toText`. Without one the key is left out entirely, since `id: undefined` could overwrite
    // the stored id. An answer without a body gives empty updates.
    const { id, ...fields } = toProfileFields((response.payload ?? {}) as Updates);
    const payload = { merchantId, updates: id ? { ...fields, id: toText(id) } : fields };
    await dispatch({ type: 'MERCHANT_UPDATED', payload });
  }
  return response;
})();

/** Changes the profile at once. Emptied fields go to the server, but the stored ones keep their values until then. */
export const updateMerchantOptimistic = createThunk((updates: Updates) => async (store) => {
  refuseLists(updates);
  // One snapshot serves both the store action and the request, so they name the same merchant.
  // With `{ description: null, name: 'Rossi' }` the server receives both fields, but the store
  // changes the name alone.
  const state = store.getState();
  const type = 'MERCHANT_UPDATED_OPTIMISTIC';
  const action = getUpdateMerchantOptimisticAction({ state, type, updates: toProfileFields(updates) });
  return changeOptimistically(store, action, callUpdate(state, updates));
})();

type Service = { get(name: 'id'): string };

/** Takes all services that the merchant is to have. */
export const updateMerchantServices = createThunk((services: Iterable<Service>) => async (store) => {
  const state = store.getState();
  const type = 'MERCHANT_SERVICES_UPDATED_OPTIMISTIC';
  // The store keeps ids as text and the server takes numbers: services '5' and '8' are sent as [5,
  // 8], while the store action carries the service objects themselves.
  const ids = [...services].map((service) => Number(service.get('id')));
  return changeOptimistically(
    store,
    getUpdateMerchantOptimisticAction({ state, type, updates: { services } }),
    callUpdate(state, { taxonomy: { services: ids } }),
  );
})();

/** Sends former customers an e-mail that asks for a review. */
export const askForReview = createThunk(
  ({ emails, merchantId }: { emails: readonly string[]; merchantId: string }) =>
    ({ dispatch }) =>
      dispatch({
        API: { body: { emails }, route: { domain: 'merchants', name: 'ASK_FOR_REVIEW', params: { merchantId } } },
      }),
)({ name: 'MERCHANT_REVIEW_ASKED' });

/**
 * Works without a login and finds the merchant by the uuid given. Nothing is dispatched to the
 * store here; the caller gets the response and decides what follows.
 */
export const deleteMerchant = createThunk(
  ({ body, merchantUuid }: { body: unknown; merchantUuid: string }) =>
    ({ dispatch }) =>
      dispatch({
        API: { auth: false, body, route: { domain: 'merchants', name: 'DELETE', params: { merchantUuid } } },
      }),
)({ name: 'MERCHANT_DELETED' });

export const getMerchantVerificationStatus = createThunk(() => async ({ dispatch, getState }) => {
  const merchantId = getOwnMerchant(getState()).get('id');
  const response = await dispatch<{ verificationProcess?: { status: string } }>({
    API: { route: { domain: 'merchants', name: 'GET_VERIFICATION_STATUS', params: { merchantId } } },
  });
  const status = response.payload?.verificationProcess?.status;
  // A merchant may have no verification process yet. The answer then has no status, and the stored
  // one stays as it was.
  if (response.ok && status) {
    await dispatch({ type: 'MERCHANT_VERIFICATION_STATUS_GOT', payload: { merchantId, status } });
  }
  return response;
})({ name: 'MERCHANT_VERIFICATION_STATUS_GOT' });

/** Loads a merchant's public profile. */
export const getMerchant = createThunk(({ merchantUuid }: { merchantUuid: string }) => async ({ dispatch }) => {
  const response = await dispatch({
    API: { auth: false, route: { domain: 'merchants', name: 'GET', params: { merchantUuid } } },
  });
  if (response.ok) await dispatch({ type: MERCHANT_GOT, payload: response.payload });
  return response;
})({ name: MERCHANT_GOT, observable: true });
