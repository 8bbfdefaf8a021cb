import { withNavigation } from '@/legacy/shell/withNavigation';
import { useHistory, useLocation } from '@/services/router/router';
import { InterimPage } from './InterimPage';

/** Names the path of a screen that isn't there yet, so that one sees where links lead. */
export const ComingPage = withNavigation({ statusBarStyle: 'dark-content', topbar: false })(() => {
  const history = useHistory();
  const { pathname, search } = useLocation();
  return (
    <InterimPage
      action={{ kind: 'secondary', label: 'Indietro', onPress: () => history.goBack() }}
      lines={[`${pathname}${search}`]}
      title="Questa pagina sta arrivando"
    />
  );
});

/** What those screens lie below. */
export const comingPaths = [
  '/consumer',
  '/dashboard/:area',
  '/explore',
  '/merchant',
  '/onboarding',
  '/search',
  '/signup',
];
