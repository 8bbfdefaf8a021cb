/*
 * Mounts the authentication package with the store's country and ties it to the session callbacks.
 * After a login, afterLogin gets the store and the query as it is at that moment, because
 * history.location is read inside the callback, not at render.
 */
import { App } from '@/features/auth';
import { countrySelector } from '@/legacy/api/configSelectors';
import { DEFAULT_COUNTRY } from '@/legacy/constants/countries';
import { useSelector, useStore } from '@/legacy/model/storeBindings';
import { getPath } from '@/legacy/routes/getPath';
import { useHistory } from '@/services/router/router';
import { afterLogin, beforeLogout } from './sessionCallbacks';

const selectCountry = countrySelector();

/** All pages of the authentication package. */
export function Authentication() {
  const store = useStore();
  const country = useSelector(selectCountry) ?? DEFAULT_COUNTRY;
  const history = useHistory();
  return (
    <App
      country={country}
      defaultRedirectUri={getPath('DASHBOARD.CUSTOMER.REQUESTS')}
      onLogin={() => afterLogin(store, history.location.search)}
      onLogout={() => beforeLogout(store)}
    />
  );
}
