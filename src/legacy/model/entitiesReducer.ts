/*
 * Combines one reducer per kind of record into the reducer of the entities. Each key is the name
 * under which selectors fetch that kind, as in `get('cards')`, so a renamed key must be renamed in
 * its selectors too. The root reducer wraps the result in `optimisticReducer`, which runs it again
 * on recorded actions when a change is taken back. The reducers listed here must therefore depend
 * on nothing but the state and the action, or a replay would give other records than the first run
 * did.
 */
import { combineReducers } from '@/services/primitives/combineReducers';
import { billingAddressesReducer } from './entities/billingAddresses/billingAddressesReducer';
import { cardsReducer } from './entities/cards/cardsReducer';
import { creditPacksReducer } from './entities/creditPacks/creditPacksReducer';
import { merchantPotentialReducer } from './entities/merchantPotential/merchantPotentialReducer';
import { merchantsReducer } from './entities/merchants/merchantsReducer';
import { merchantTagsReducer } from './entities/merchantTags/merchantTagsReducer';
import { messagesReducer } from './entities/messages/messagesReducer';
import { paypalReducer } from './entities/paypal/paypalReducer';
import { phonesReducer } from './entities/phones/phonesReducer';
import { quotesReducer } from './entities/quotes/quotesReducer';
import { requestsReducer } from './entities/requests/requestsReducer';
import { reviewsReducer } from './entities/reviews/reviewsReducer';
import { servicesReducer } from './entities/services/servicesReducer';
import { settingsReducer } from './entities/settings/settingsReducer';
import { suggestionsReducer } from './entities/suggestions/suggestionsReducer';
import { tagsReducer } from './entities/tags/tagsReducer';
import { taxonomyReducer } from './entities/taxonomy/taxonomyReducer';
import { transactionsReducer } from './entities/transactions/transactionsReducer';
import { uploadsReducer } from './entities/uploads/uploadsReducer';
import { formsReducer } from './slices/forms';
import { meReducer } from './slices/me';
import { prospectsReducer } from './slices/prospects';

/** The server's records, each kind in its place. */
export const entitiesReducer = combineReducers({
  billingAddresses: billingAddressesReducer,
  cards: cardsReducer,
  creditPacks: creditPacksReducer,
  forms: formsReducer,
  me: meReducer,
  merchantPotential: merchantPotentialReducer,
  merchants: merchantsReducer,
  merchantTags: merchantTagsReducer,
  messages: messagesReducer,
  paypal: paypalReducer,
  phones: phonesReducer,
  prospects: prospectsReducer,
  quotes: quotesReducer,
  requests: requestsReducer,
  reviews: reviewsReducer,
  services: servicesReducer,
  settings: settingsReducer,
  suggestions: suggestionsReducer,
  tags: tagsReducer,
  taxonomy: taxonomyReducer,
  transactions: transactionsReducer,
  uploads: uploadsReducer,
});

/**
 * Follows from the reducer, so a kind added above is known to the selectors at once. It describes
 * the plain entities, not what the store holds under `entities`: there they sit in `current`,
 * beside the `history` of pending changes, and `entitiesSelector` takes them out.
 */
export type EntitiesState = ReturnType<typeof entitiesReducer>;
