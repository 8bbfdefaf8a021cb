import { delimit } from '@/services/primitives/number';
import { UI_PROGRESS_BAR_VALUE_SET } from '../slices/progressBar';

/** In percent. */
export const setProgressBarValue = (value: number) => ({
  type: UI_PROGRESS_BAR_VALUE_SET,
  payload: { value: delimit(0)(100)(value) },
});
