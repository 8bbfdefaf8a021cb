import { ActionBar } from '@/design/kelvora-ui/ActionBar';
import { ArrowLeft24, Cancel24 } from '@/design/kelvora-ui/icons';
import { useHistory } from '@/services/router/router';
import { useContextualPath } from '../../navigation/useContextualPath';
import { paths } from '../../paths';

const BackButton = () => {
  const history = useHistory();
  return <ActionBar.OneSlotButton Icon={ArrowLeft24} onPress={() => history.goBack()} />;
};

const CloseButton = () => {
  const history = useHistory();
  const toPath = useContextualPath();
  return <ActionBar.OneSlotButton Icon={Cancel24} onPress={() => history.push(toPath(paths.login))} />;
};

/** The way back, for a page that has nowhere else to go. */
export const BackActionBar = () => <ActionBar kind="1:4:1" Slot1={BackButton} />;

/** The way back, and the way out to the login page. */
export const AuthActionBar = () => <ActionBar kind="1:4:1" Slot1={BackButton} Slot3={CloseButton} />;
