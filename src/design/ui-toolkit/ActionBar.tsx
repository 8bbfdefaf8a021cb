import {
  type ActionBarProps,
  OneSlotButton,
  type OneSlotButtonProps,
  ActionBar as SharedBar,
} from '../shared/ActionBar';
import { dress } from './skin';
import type { UiToolkitColorName } from './tokens';

type Props = Pick<ActionBarProps, 'Slot1' | 'Slot2' | 'Slot3'> & { kind: '1:4:1' };

/** The bar at the top of a screen. Its member is made to fill one of its slots. */
export const ActionBar = Object.assign((props: Props) => SharedBar(props), {
  OneSlotButton: dress<OneSlotButtonProps<UiToolkitColorName>>(OneSlotButton),
});
