/*
 * Watches the user in the store and the current path, and renders nothing. While the user is
 * insolvent, one effect blocks navigation and the other moves to the checkout.
 */
import { useEffect, useEffectEvent } from 'react';
import { meSelector } from '@/legacy/model/meSelector';
import { useSelector } from '@/legacy/model/storeBindings';
import { isMeInsolvent } from '@/legacy/model/thunks/wallet';
import { getPath } from '@/legacy/routes/getPath';
import { useHistory, useLocation } from '@/services/router/router';

const selectMe = meSelector();
const checkoutPath = getPath('DASHBOARD.MERCHANT.PAYMENTS.CHECKOUT');

/** Brings a merchant who owes credits to the checkout, and keeps them there until they have paid. */
export function InsolvencyRedirect({ onInsolvencyChecked }: { onInsolvencyChecked: () => void }) {
  const history = useHistory();
  const { pathname } = useLocation();
  const me = useSelector(selectMe);
  const isInsolvent = me !== null && isMeInsolvent(me);
  const report = useEffectEvent(onInsolvencyChecked);

  // The block lets the checkout through, so the replace below still works. The function returned
  // by block is the effect's cleanup, which lifts it once the debt is gone or the component
  // unmounts.
  useEffect(
    () =>
      isInsolvent ? history.block((location) => (location.pathname === checkoutPath ? undefined : false)) : undefined,
    [history, isInsolvent],
  );

  useEffect(() => {
    if (isInsolvent && pathname !== checkoutPath) history.replace(checkoutPath);
    report();
  }, [history, isInsolvent, pathname]);

  return null;
}
