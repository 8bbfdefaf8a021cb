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

let latestTurn = 0;

/** Roles are stored one after the other, so that the latest link's is the one that stays. */
let roleChange = Promise.resolve();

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
  latestTurn += 1;
  const turn = latestTurn;
  const isOvertaken = () => {
    const recorded = initialURLSelector()(getState());
    return turn !== latestTurn || (recorded !== url && opensScreen(recorded));
  };

  await handleLogin({ authorize, dispatch, url }).catch(noop);
  if (isOvertaken()) return false;

  // Only now: the login may just have changed who the user is.
  const isGranted = grantedSelector()(getState());
  const deepLink = getDeepLinkFromInitialURL({ baseUrl: apiBaseUrlSelector()(getState()), isGranted, url });
  dispatch(setOnboarding(!isGranted || deepLink.includes(getPath('SIGNUP'))));
  roleChange = roleChange.then(() => handleRole(deepLink, store)).catch(noop);
  await roleChange;
  if (isOvertaken()) return false;

  dispatch(setDeepLink(deepLink));
  dispatch(unsetInitialURL());
  return true;
};
