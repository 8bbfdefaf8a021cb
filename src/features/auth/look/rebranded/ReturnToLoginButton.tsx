/*
 * Offers the way back to the login page as a button. The path keeps the application context and
 * platform, and the move is a push, so the present page stays in the history.
 */
import { Button } from '@/design/kelvora-ui/Button';
import { useHistory } from '@/services/router/router';
import { useContextualPath } from '../../navigation/useContextualPath';
import { paths } from '../../paths';
import { Translation } from '../../providers/translations';

export const ReturnToLoginButton = () => {
  const history = useHistory();
  const toPath = useContextualPath();
  return (
    <Button kind="tertiary" shape="squared" onPress={() => history.push(toPath(paths.login))}>
      <Translation id="returnToLogin.button.label" />
    </Button>
  );
};
