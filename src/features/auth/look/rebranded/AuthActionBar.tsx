/*
 * Builds the top bars of the rebranded pages from two buttons. Each button is a component with
 * hooks of its own, and the bar is given the components themselves rather than elements.
 */
import { ActionBar } from '@/design/kelvora-ui/ActionBar';
import { ArrowLeft24, Cancel24 } from '@/design/kelvora-ui/icons';
import { useNavigationIndex } from '@/services/router/navigationIndex';
import { useHistory } from '@/services/router/router';
import { useContextualPath } from '../../navigation/useContextualPath';
import { paths } from '../../paths';

const BackButton = () => {
  const history = useHistory();
  // At index 0 there is no earlier page to return to, and the slot stays empty.
  const canGoBack = useNavigationIndex() > 0;
  return canGoBack ? <ActionBar.OneSlotButton Icon={ArrowLeft24} onPress={() => history.goBack()} /> : null;
};

const CloseButton = () => {
  const history = useHistory();
  const toPath = useContextualPath();
  // Carries the application context and platform along to the login page.
  return <ActionBar.OneSlotButton Icon={Cancel24} onPress={() => history.push(toPath(paths.login))} />;
};

/** The way back alone. */
export const BackActionBar = () => <ActionBar kind="1:4:1" Slot1={BackButton} />;

/** The way back, and the way out to the login page. */
export const AuthActionBar = () => <ActionBar kind="1:4:1" Slot1={BackButton} Slot3={CloseButton} />;
