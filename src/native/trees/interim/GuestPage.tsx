/*
 * Fills `InterimPage` with fixed texts and one button. The button pushes the login path instead of
 * replacing the present one, so this page stays below it in the history and going back returns
 * here.
 */
import { getPath } from '@/legacy/routes/getPath';
import { withNavigation } from '@/legacy/shell/withNavigation';
import { useHistory } from '@/services/router/router';
import { InterimPage } from './InterimPage';

/** Until the pages to explore are there, a guest can log in. */
export const GuestPage = withNavigation({ statusBarStyle: 'dark-content', topbar: false })(() => {
  const history = useHistory();
  return (
    <InterimPage
      action={{ kind: 'primary', label: 'Accedi', onPress: () => history.push(getPath('AUTHENTICATION.LOGIN')) }}
      lines={['Descrivi il lavoro e ricevi preventivi dai professionisti della tua zona.']}
      title="Trova il professionista giusto"
    />
  );
});
