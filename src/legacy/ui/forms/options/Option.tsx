import type { ReactNode } from 'react';
import { type OptionType, optionTypes } from '../../../constants/inputTypes';
import { Column, Row } from '../../layout/boxes';
import { ButtonWithoutFeedback } from '../../touchables/touchables';
import { OptionMark } from './OptionMark';

export type OptionProps = {
  /** Puts the mark beside the first line of a tall label. */
  alignTop?: boolean;
  checked: boolean;
  children?: ReactNode;
  disabled?: boolean;
  /** Hears what the option turns into. A radio button that is tapped is always chosen. */
  onChange: (checked: boolean) => void;
  type: OptionType;
};

/** A choice with its label. The whole row can be tapped. */
export const Option = ({ alignTop = false, checked, children, disabled = false, onChange, type }: OptionProps) => (
  <ButtonWithoutFeedback
    aria-checked={checked}
    disabled={disabled}
    labelledByText
    onClick={() => onChange(type === optionTypes.RADIO || !checked)}
    role={type}
  >
    <Row align={alignTop ? 'flex-start' : 'center'} grow={0} style={{ paddingVertical: 8 }}>
      <OptionMark alignTop={alignTop} checked={checked} disabled={disabled} onSwitch={onChange} type={type} />
      <Column>{children}</Column>
    </Row>
  </ButtonWithoutFeedback>
);
