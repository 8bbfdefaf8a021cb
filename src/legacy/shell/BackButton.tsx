import { ActionBar } from '@/design/ui-toolkit/ActionBar';
import { Back24Bolder } from '@/design/ui-toolkit/icons';
import { useNavigationIndex } from '@/services/router/navigationIndex';
import { useHistory } from '@/services/router/router';

/** The first slot of a screen's action bar: one screen back, where there is one. */
export function BackButton() {
  const history = useHistory();
  const index = useNavigationIndex();
  return index > 0 ? <ActionBar.OneSlotButton Icon={Back24Bolder} onPress={() => history.goBack()} /> : null;
}
