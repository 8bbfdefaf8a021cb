import { Picker as Native } from '@react-native-picker/picker';
import { platform } from '@/device/platform';
import type { Picker as Contract } from './types';

/** Whether the picker is a wheel, several lines high. Otherwise it is one line, which opens a dialog. */
export const pickerIsWheel = platform.os === 'ios';

export const Picker: Contract = ({ color, disabled, label, onChange, options, value }) => (
  <Native
    accessibilityLabel={label}
    dropdownIconColor={color}
    enabled={!disabled}
    mode="dialog"
    onValueChange={onChange}
    selectedValue={value}
  >
    {options.map((option) => (
      <Native.Item key={option.value} color={color} label={option.label} value={option.value} />
    ))}
  </Native>
);
