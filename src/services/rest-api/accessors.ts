/*
 * Offers hooks for the resources of the signed-in user, in two kinds. Each resource is described
 * once, by its endpoint, codec, action and place in the state. The nullable hooks pass that
 * description and the caller's options to useResource; the others merely select from the store and
 * throw where nothing is stored. Both kinds share one selector per resource, so the strict ones
 * depend on what has been put into the store before.
 */
import { list } from '../codecs/collections';
import type { t } from '../codecs/t';
import { useSelector } from '../primitives/store';
import { createFetcher } from './createFetcher';
import {
  CardResource,
  CountersResource,
  MerchantResource,
  PayPalResource,
  SelfResource,
  WalletResource,
} from './resources';
import {
  CARDS_GOT,
  COUNTERS_GOT,
  MERCHANTS_GOT,
  PAYPAL_GOT,
  type RestApiState,
  SELF_GOT,
  type StateWithRestApi,
  WALLET_GOT,
} from './restApiReducer';
import { type ApiFailure, useResource } from './useResource';

type Caller = { apiToken: string; onCompleted?: () => void; onError?: (failure: ApiFailure) => void };

/** Where one of the signed-in user's resources comes from and where it is kept. */
const describe = <Data, Stored>(
  endpoint: string,
  actionUuid: string,
  codec: t.Type<Data, unknown>,
  read: (state: RestApiState) => Stored,
) => ({
  // The action type equals the actionUuid handed over beside it; the two must stay the same
  // string.
  actionCreator: (payload: Data) => ({ type: actionUuid, payload }),
  actionUuid,
  endpoint,
  fetcher: createFetcher(endpoint, codec),
  // Needs a store that already has its "restApi" slice, since the reads below call get on it
  // directly.
  selector: (state: StateWithRestApi) => read(state.get('restApi')),
});

/**
 * The descriptions are made once, when the module loads, so fetcher, selector and action creator
 * keep their identity from render to render.
 */
const self = describe('/api/v1/users/self', SELF_GOT, SelfResource, (state) => state.get('self'));
const merchants = describe('/api/v1/users/self/merchants', MERCHANTS_GOT, list(MerchantResource), (state) =>
  state.get('merchants'),
);
const wallet = describe('/api/v1/users/self/wallet', WALLET_GOT, WalletResource, (state) => state.get('wallet'));
const cards = describe('/api/v1/users/self/cards', CARDS_GOT, list(CardResource), (state) => state.get('cards'));
const counters = describe('/api/v1/users/self/counters', COUNTERS_GOT, CountersResource, (state) =>
  state.get('counters'),
);
const paypal = describe('/api/v1/users/self/paypal', PAYPAL_GOT, PayPalResource, (state) => state.get('paypal'));

export const useNullableSelf = (caller: Caller) => {
  const { resource, ...rest } = useResource({ ...self, ...caller });
  return { ...rest, self: resource };
};

export const useNullableMerchant = (caller: Caller) => {
  const { resource, ...rest } = useResource({ ...merchants, ...caller });
  // The endpoint gives a list, of which only the first merchant is handed out; an empty list
  // yields undefined, just like one that isn't there.
  return { ...rest, merchant: resource?.first() };
};

export const useNullableWallet = (caller: Caller) => {
  const { resource, ...rest } = useResource({ ...wallet, ...caller });
  return { ...rest, wallet: resource };
};

export const useNullableCards = (caller: Caller) => {
  const { resource, ...rest } = useResource({ ...cards, ...caller });
  return { ...rest, cards: resource };
};

export const useNullableCounters = (caller: Caller) => {
  const { resource, ...rest } = useResource({ ...counters, ...caller });
  return { ...rest, counters: resource };
};

export const useNullablePayPal = (caller: Caller) => {
  const { resource, ...rest } = useResource({ ...paypal, ...caller });
  return { ...rest, paypal: resource };
};

/**
 * The accessor is the hook's name without "use", so the message can name both the strict hook and
 * its nullable counterpart.
 */
const assertStored = <Stored>(stored: Stored | null | undefined, accessor: string): Stored => {
  if (stored) return stored;
  throw new Error(
    `use${accessor} takes the resource for granted. If it has to be fetched first, use useNullable${accessor} instead.`,
  );
};

/** These only read: a screen above them has fetched the resource. */
export const useSelf = () => assertStored(useSelector(self.selector), 'Self');
/**
 * Throws for an empty list too, as first() then gives nothing.
 */
export const useMerchant = () => assertStored(useSelector(merchants.selector)?.first(), 'Merchant');
export const useWallet = () => assertStored(useSelector(wallet.selector), 'Wallet');
/**
 * An empty list passes, because the check is for a missing object and not for a missing card.
 */
export const useCards = () => assertStored(useSelector(cards.selector), 'Cards');
export const useCounters = () => assertStored(useSelector(counters.selector), 'Counters');
export const usePayPal = () => assertStored(useSelector(paypal.selector), 'PayPal');
