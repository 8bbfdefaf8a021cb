import { useContext, useEffect, useEffectEvent } from 'react';
import { noop } from '@/services/primitives/noop';
import { useDispatch } from '@/services/primitives/store';
import { useHistory } from '@/services/router/router';
import { paths } from '../paths';
import { type OnLogout, OnLogoutCallbackContext } from '../providers/hostContexts';
import { clearStoredAuthentication } from '../session/clearStoredAuthentication';
import { logout } from '../state';

/** Calls of the host to its servers may take for ever. */
const patience = 10_000;

const letHostFinish = async (onLogout: OnLogout): Promise<void> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, patience);
  });
  // A host that fails keeps nobody logged in.
  const hosting = (async () => onLogout())().catch(noop);
  await Promise.race([hosting, timeout]);
  clearTimeout(timer);
};

/** Logs the user out when the page opens: the host first, since it may still need the token. */
export const useLogoutEffect = (): void => {
  const onLogout = useContext(OnLogoutCallbackContext);
  const dispatch = useDispatch();
  const history = useHistory();
  const logOut = useEffectEvent(async () => {
    await letHostFinish(onLogout);
    await clearStoredAuthentication().catch(noop);
    dispatch(logout());
    history.replace(paths.login);
  });
  useEffect(() => {
    logOut();
  }, []);
};
