import { Picker } from '@/device/picker';
import { colors } from '../../theme/colors';
import { type SelectBoxProps, SelectFrame, usePickerOptions } from './SelectFrame';

/** Until then Android's dialog is closing. */
const delay = 10;

/** Android's select: the platform shows the choice and opens the dialog. */
export const DialogSelect = ({ disabled, hasError, label, onChange, options, value }: SelectBoxProps) => (
  <SelectFrame disabled={disabled} hasError={hasError}>
    <Picker
      color={colors.blue900}
      disabled={disabled}
      label={label}
      onChange={(chosen) => setTimeout(() => onChange(chosen), delay)}
      options={usePickerOptions(options)}
      value={value || (options[0]?.value ?? '')}
    />
  </SelectFrame>
);
