import { forgetFormerUser } from '@/legacy/api/revokeAuth';
import { resetRoleTag, unsetSentryUserContext } from '@/legacy/crash-reporting/scopeTags';
import type { StoreApi } from '@/legacy/model/Dispatch';
import { isMeMerchant } from '@/legacy/model/meSelector';
import { roleSelector } from '@/legacy/model/roleSelector';
import { unsetInitialURL } from '@/legacy/model/slices/initialURL';
import { getStorage } from '@/legacy/model/storage/getStorage';
import { getMe } from '@/legacy/model/thunks/me';
import { getQueryParams } from '@/legacy/routes/urls';
import { unregisterCurrentDevice } from '@/legacy/shell/background/pushDevices';
import { onboardingSelector } from '@/legacy/shell/selectors';
import { setUserIdFromStorage } from '@/legacy/tracking/setUserIdFromStorage';
import { snowplowTracker } from '@/legacy/tracking/snowplowTracker';
import { isRight } from '@/services/codecs/either';
import { noop } from '@/services/primitives/noop';
import { atob } from '@/services/primitives/text';
import { oauth2StateCodec } from '@/services/session/OAuth2State';
import { keys } from '@/services/storage/keys';
import { isReadable, pathOf } from '../links/addresses';
import { setConsumerRedirectPath, setMerchantRedirectPath } from '../trees/redirectPaths';

/** What the login page was asked to open afterwards, if it is a screen of the app. */
const getWantedPath = (search: string): string | undefined => {
  const state = oauth2StateCodec.decode(getQueryParams(search).state);
  const encoded = isRight(state) && state.right.final_redirect_uri;
  if (!encoded) return undefined;
  const path = atob(encoded);
  const isScreen = /^\/(?!\/|authentication(?:[/?#]|$))/i.test(path) && isReadable(pathOf(path));
  return isScreen ? path : undefined;
};

const treeOf = ({ getState }: StoreApi): 'consumer' | 'guest' | 'merchant' => {
  const state = getState();
  if (onboardingSelector()(state)) return 'guest';
  return isMeMerchant(roleSelector()(state)) ? 'merchant' : 'consumer';
};

/** Loads the user who has just logged in on the page whose query is `search`. */
export const afterLogin = async (store: StoreApi, search: string): Promise<void> => {
  const { dispatch, getState } = store;
  await dispatch(forgetFormerUser());
  const treeBefore = treeOf(store);
  await setUserIdFromStorage();
  await dispatch(getMe());

  const isMerchant = isMeMerchant(roleSelector()(getState()));
  if (treeBefore === (isMerchant ? 'merchant' : 'consumer')) return;
  // The page would open the path itself, but it goes down with its tree.
  const path = getWantedPath(search);
  if (path) dispatch(isMerchant ? setMerchantRedirectPath(path) : setConsumerRedirectPath(path));
};

/** Forgets what the shell knows of the user. The last moment at which the session can still be used. */
export const beforeLogout = async ({ dispatch }: StoreApi): Promise<void> => {
  // May take longer than the logout page waits, and the rest must not fall into the next session.
  const unregistration = dispatch(unregisterCurrentDevice()).catch(noop);
  dispatch(unsetInitialURL());
  resetRoleTag();
  unsetSentryUserContext();
  snowplowTracker.setUserId('');
  const storage = await getStorage();
  await storage.removeItem(keys.ROLE);
  await unregistration;
};
