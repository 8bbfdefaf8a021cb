/*
 * Joins the login popup to the app's navigation. Success replaces the login page with the
 * authorization page, which gets the answer through its path. A failure replaces it with the login
 * page itself, carrying the error and the state as query parameters. The busy flag covers the time
 * in which the server's page is open.
 */
import { useState } from 'react';
import { t } from '@/services/codecs/t';
import { btoa } from '@/services/primitives/text';
import { useHistory } from '@/services/router/router';
import type { OAuth2State } from '@/services/session/OAuth2State';
import { errors } from '../errors';
import { getAuthorizationPath } from '../navigation/getAuthorizationPath';
import { mergeQueryParams } from '../navigation/mergeQueryParams';
import { useAuthQueryParam } from '../navigation/useAuthQueryParam';
import { paths } from '../paths';
import { useLocalization } from '../providers/localization';
import { useAuthenticationPopup } from './useAuthenticationPopup';

/** The login page's one operation: the user logs in on the server's page, and this app's next page ends the login. */
export const useHostedLogin = ({ platform }: Pick<OAuth2State, 'platform'> = {}) => {
  const { country } = useLocalization();
  const history = useHistory();
  // Where the user wanted to go. It travels Base64-encoded in the state, and is left out when
  // there is no such parameter.
  const target = useAuthQueryParam('redirect_uri', t.string);
  const [isBusy, setIsBusy] = useState(false);

  const logIn = useAuthenticationPopup({
    country,
    onError: ({ error, state }) => {
      // An error may come before the page was opened, when the flag is still false. Resetting it
      // here covers both cases.
      setIsBusy(false);
      // Whoever closes the server's page stays where they are.
      if (error !== errors.authenticationPopupClosed) {
        // Replacing keeps the failed attempt out of the history, so going back does not lead to
        // it.
        history.replace(mergeQueryParams({ error, state })(paths.login));
      }
    },
    onOpen: () => setIsBusy(true),
    onSuccess: (answer) => {
      setIsBusy(false);
      history.replace(getAuthorizationPath(answer));
    },
    responseType: 'id_token code',
    scope: 'openid+offline',
    state: {
      application_context: 'native',
      ...(target && { final_redirect_uri: btoa(target) }),
      ...(platform && { platform }),
    },
  });

  return { isBusy, logIn };
};
