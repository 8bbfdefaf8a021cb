/*
 * Greets the user in the store by name, with role and email, and offers the way to log out.
 * Without a user it draws nothing and turns onboarding on in the store instead.
 */
import { useEffect } from 'react';
import { setOnboarding } from '@/legacy/api/revokeAuth';
import { isMeMerchant, meSelector } from '@/legacy/model/meSelector';
import { roleSelector } from '@/legacy/model/roleSelector';
import { useDispatch, useSelector } from '@/legacy/model/storeBindings';
import { getMyFullName } from '@/legacy/model/thunks/myNames';
import { isMeInsolvent } from '@/legacy/model/thunks/wallet';
import { getPath } from '@/legacy/routes/getPath';
import { withNavigation } from '@/legacy/shell/withNavigation';
import { useHistory } from '@/services/router/router';
import { InterimPage } from './InterimPage';

const selectMe = meSelector();
const selectRole = roleSelector();

/** Until the customer's home and the merchant's inbox are there, users see who they are and can log out. */
export const MemberPage = withNavigation({ statusBarStyle: 'dark-content', topbar: false })(() => {
  const dispatch = useDispatch();
  const history = useHistory();
  const me = useSelector(selectMe);
  // Whatever `isMeMerchant` denies is called a customer.
  const role = isMeMerchant(useSelector(selectRole)) ? 'professionista' : 'cliente';

  // Dispatching belongs in an effect, as a render must not change the store. It runs after the
  // empty render below.
  useEffect(() => {
    // Whom the server can't name is shown the guest's pages.
    if (!me) dispatch(setOnboarding(true));
  }, [dispatch, me]);

  // Stands after the hooks, which have to run in the same order in each render.
  if (!me) return null;
  // For a user who owes nothing the last line is falsy, and `InterimPage` leaves it out.
  return (
    <InterimPage
      action={{ kind: 'secondary', label: 'Esci', onPress: () => history.push(getPath('AUTHENTICATION.LOGOUT')) }}
      lines={[
        `Hai effettuato l’accesso come ${role}.`,
        me.get('email'),
        isMeInsolvent(me) && 'Per continuare a lavorare servono nuovi crediti.',
      ]}
      title={`Ciao ${getMyFullName(me)}`}
    />
  );
});
