import { apiBaseUrlSelector } from '@/legacy/api/configSelectors';
import { setOnboarding } from '@/legacy/api/revokeAuth';
import type { StoreApi } from '@/legacy/model/Dispatch';
import { meSelector } from '@/legacy/model/meSelector';
import { roleSelector } from '@/legacy/model/roleSelector';
import { setRole } from '@/legacy/model/setRole';
import { setDeepLink } from '@/legacy/model/slices/deepLink';
import { unsetInitialURL } from '@/legacy/model/slices/initialURL';
import { checkMyRole, getMyDefaultRole, guessMyRoleFromLocation } from '@/legacy/model/thunks/myRoles';
import { getPath } from '@/legacy/routes/getPath';
import { grantedSelector, initialURLSelector } from '@/legacy/shell/selectors';
import { noop } from '@/services/primitives/noop';
import { opensScreen } from './addresses';
import { getDeepLinkFromInitialURL } from './getDeepLinkFromInitialURL';
import { type Authorize, handleLogin } from './handleLogin';

/** Lets the user act in the role that the link is for, if they have it. */
const handleRole = async (deepLink: string, { dispatch, getState }: StoreApi): Promise<void> => {
  const me = meSelector()(getState());
  if (!deepLink || !me) return;
  const guess = guessMyRoleFromLocation({ location: deepLink, me });
  const role = checkMyRole({ me, role: guess }) ? guess : getMyDefaultRole(me);
  if (role !== roleSelector()(getState())) await dispatch(setRole(role));
};

/**
 * Handles one recorded address. Whatever fails on the way, it comes to an end. False when a newer address was recorded
 * meanwhile: that one's handling decides everything.
 */
export const openLink = async ({
  authorize,
  store,
  url,
}: {
  authorize: Authorize;
  store: StoreApi;
  url: string;
}): Promise<boolean> => {
  const { dispatch, getState } = store;
  const isOvertaken = () => {
    const latest = initialURLSelector()(getState());
    return latest !== url && opensScreen(latest);
  };

  await handleLogin({ authorize, dispatch, url }).catch(noop);
  if (isOvertaken()) return false;

  // Only now: the login may just have changed who the user is.
  const isGranted = grantedSelector()(getState());
  const deepLink = getDeepLinkFromInitialURL({ baseUrl: apiBaseUrlSelector()(getState()), isGranted, url });
  dispatch(setOnboarding(!isGranted || deepLink.includes(getPath('SIGNUP'))));
  await handleRole(deepLink, store).catch(noop);
  if (isOvertaken()) return false;

  dispatch(setDeepLink(deepLink));
  dispatch(unsetInitialURL());
  return true;
};
