import { platform } from '@/device/platform';
import { useSelector } from '../../model/storeBindings';
import { dialogSelector } from '../dialogs/dialogSelector';
import { layoutSelector } from '../layout/layoutSelector';

const selectDialog = dialogSelector();
const selectKeyboard = layoutSelector('keyboard');

/**
 * How much of the screen the keyboard takes from what is scrolled or written in. On Android an open dialog makes room for it
 * as a whole, so there its content need not.
 */
export const useCoveringKeyboard = (): number => {
  const isInDialog = useSelector((state) => selectDialog(state).has('id'));
  const height = useSelector((state) => selectKeyboard(state).get('height'));
  return isInDialog && platform.os === 'android' ? 0 : height;
};
