import type { ReactNode } from 'react';
import { type OptionType, optionTypes } from '../../../constants/inputTypes';
import { useField } from '../../../forms/useField';
import { DisplayNameHoC } from '../../typography/DisplayNameHoC';
import { Option } from './Option';

type FieldOptions = NonNullable<Parameters<typeof useField>[1]>;

type Props = Pick<FieldOptions, 'onChange' | 'validate'> & {
  alignTop?: boolean;
  children?: ReactNode;
  disabled?: boolean;
  name: string;
};

/** A field of a form that is true or false. */
const yesNo =
  (type: OptionType) =>
  ({ alignTop, children, disabled, name, onChange, validate }: Props) => {
    const { input, meta } = useField(name, { onChange, validate });
    return (
      <Option
        alignTop={alignTop}
        checked={Boolean(input.value)}
        disabled={disabled || meta.submitting}
        onChange={input.onChange}
        type={type}
      >
        {children}
      </Option>
    );
  };

/** A field of a form that is true when it is ticked. */
export const Checkbox = DisplayNameHoC('Atoms.Form.Checkbox')(yesNo(optionTypes.CHECKBOX));

/** A field of a form that is true while it is on. */
export const Switch = yesNo(optionTypes.SWITCH);
