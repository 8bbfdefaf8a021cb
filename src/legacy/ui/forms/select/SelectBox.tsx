import { pickerIsWheel } from '@/device/picker';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import { DialogSelect } from './DialogSelect';
import { WheelSelect } from './WheelSelect';

/** Chooses one of a short list in the platform's way. `Select` is the field of a form that is made of it. */
export const SelectBox = DisplayNameHoC('Atoms.Select')(pickerIsWheel ? WheelSelect : DialogSelect);
