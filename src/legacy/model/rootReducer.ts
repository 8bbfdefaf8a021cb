/*
 * Puts the reducers of the features, the older slices and the REST API together into the one that
 * computes the whole state. An action goes to every slice, and the keys below are the names under
 * which selectors find them, such as `state.get('role')`. The entities pass through two more
 * layers: one keeps the way back for optimistic changes, the other drops everything when a session
 * ends. The feature modules all export their reducer under the same name, hence the renaming on
 * import.
 */
import { domainAppReducer as auth } from '@/features/auth/state';
import { domainAppReducer as merchantChat } from '@/features/merchant-chat/state';
import { domainAppReducer as merchantDashboard } from '@/features/merchant-dashboard/state';
import { domainAppReducer as merchantInbox } from '@/features/merchant-inbox/state';
import { domainAppReducer as merchantPayments } from '@/features/merchant-payments/state';
import { domainAppReducer as merchantSignup } from '@/features/merchant-signup/state';
import { domainAppReducer as merchantTodos } from '@/features/merchant-todos/state';
import { domainAppReducer as requestCreation } from '@/features/request-creation/state';
import { combineReducers } from '@/services/primitives/combineReducers';
import { restApiReducer } from '@/services/rest-api/restApiReducer';
import { formReducer } from '../forms/formReducer';
import { eventsReducer } from '../tracking/eventsReducer';
import type { SliceReducer } from './createReducer';
import { entitiesReducer } from './entitiesReducer';
import { optimisticReducer } from './optimisticReducer';
import { resetReducer } from './resetReducer';
import { actionsReducer } from './slices/actions';
import { configReducer } from './slices/config';
import { countersReducer } from './slices/counters';
import { deepLinkReducer } from './slices/deepLink';
import { dialogReducer } from './slices/dialog';
import { documentTitleReducer } from './slices/documentTitle';
import { errorsReducer } from './slices/errors';
import { grantedReducer } from './slices/granted';
import { imageLightboxReducer } from './slices/imageLightbox';
import { initialURLReducer } from './slices/initialURL';
import { layoutReducer } from './slices/layout';
import { loadingReducer } from './slices/loading';
import { merchantInboxCounterVisibleReducer } from './slices/merchantInboxCounterVisible';
import { navigationReducer } from './slices/navigation';
import { networkStatusReducer } from './slices/networkStatus';
import { onboardingReducer } from './slices/onboarding';
import { presenceReducer } from './slices/presence';
import { progressBarReducer } from './slices/progressBar';
import {
  consumerRedirectPathReducer,
  guestRedirectPathReducer,
  merchantRedirectPathReducer,
} from './slices/redirectPaths';
import { requestMakerReducer } from './slices/requestMaker';
import { roleReducer } from './slices/role';
import { toastsReducer } from './slices/toasts';

/**
 * Becomes a single slice, `ui`, so its parts lie one level deeper than the others: the dialog is
 * under `ui` and then `dialog`.
 */
const uiReducer = combineReducers({
  dialog: dialogReducer,
  layout: layoutReducer,
  loading: loadingReducer,
  progressBar: progressBarReducer,
  toasts: toastsReducer,
});

/** The whole state. With `reset` the entities and the counters begin anew at the end of each session. */
export const rootReducer = ({ reset }: { reset: boolean }) => {
  // With `reset` the wrapped reducer gets `undefined` in place of its state on `GRANT_REVOKED` and
  // `AUTH_LOGOUT`, and so starts from its initial state. Without it the reducer is used as it is,
  // and those two actions are ordinary ones to it.
  const session = <State>(reducer: SliceReducer<State>) => (reset ? resetReducer(reducer) : reducer);
  // Only `counters` and `entities` go through `session`; every other slice keeps its state at the
  // end of a session unless its own reducer handles those actions. For the entities the reset must
  // stay outside `optimisticReducer`: this way the history of pending changes goes together with
  // the records. The other way round, `history` would still hold the entities of the ended
  // session. A commit or revert that arrives late then finds no begin and leaves the new state
  // alone.
  return combineReducers({
    actions: actionsReducer,
    auth,
    config: configReducer,
    consumerRedirectPath: consumerRedirectPathReducer,
    deepLink: deepLinkReducer,
    documentTitle: documentTitleReducer,
    errors: errorsReducer,
    events: eventsReducer,
    form: formReducer,
    granted: grantedReducer,
    guestRedirectPath: guestRedirectPathReducer,
    imageLightbox: imageLightboxReducer,
    initialURL: initialURLReducer,
    merchantChat,
    merchantDashboard,
    merchantInbox,
    merchantInboxCounterVisible: merchantInboxCounterVisibleReducer,
    merchantPayments,
    merchantRedirectPath: merchantRedirectPathReducer,
    merchantSignup,
    merchantTodos,
    navigation: navigationReducer,
    networkStatus: networkStatusReducer,
    onboarding: onboardingReducer,
    presence: presenceReducer,
    requestCreation,
    requestMaker: requestMakerReducer,
    role: roleReducer,
    ui: uiReducer,
    counters: session(countersReducer),
    entities: session(optimisticReducer(entitiesReducer)),
    restApi: restApiReducer,
  });
};
