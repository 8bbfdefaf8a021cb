import { useEffect } from 'react';
import { createThunk } from '@/legacy/model/createThunk';
import { isMeImpersonated, isMeMerchant, meSelector } from '@/legacy/model/meSelector';
import type { RootState } from '@/legacy/model/RootState';
import { roleSelector } from '@/legacy/model/roleSelector';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { noop } from '@/services/primitives/noop';

const period = 300_000;

const selectMe = meSelector();
const selectRole = roleSelector();

/** Customers see which merchants are there. An operator who acts as a merchant isn't. */
const heartbeatIsNeeded = (state: RootState): boolean => {
  const me = selectMe(state);
  return me !== null && !isMeImpersonated(me) && isMeMerchant(selectRole(state));
};

export const postPresence = createThunk(() => async ({ dispatch }) => {
  await dispatch({ API: { route: { domain: 'presence', name: 'POST' } } });
})();

/** Tells the server again and again that the merchant is online. */
export function Heartbeat() {
  const dispatch = useDispatch();
  const isNeeded = useSelector(heartbeatIsNeeded);

  useEffect(() => {
    if (!isNeeded) return;
    const beat = () => dispatch(postPresence()).catch(noop);
    beat();
    const timer = setInterval(beat, period);
    return () => clearInterval(timer);
  }, [dispatch, isNeeded]);

  return null;
}
