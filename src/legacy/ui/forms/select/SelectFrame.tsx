import type { ReactNode } from 'react';
import { useFormatMessage } from '../../../i18n/useFormatMessage';
import { Column } from '../../layout/boxes';
import { colors } from '../../theme/colors';
import { radius } from '../../theme/sizes';
import type { TextValues } from '../../typography/TranslationHoC';

export type SelectOption = {
  /** Left out of the list. */
  disabled?: boolean;
  /** Wins over `translationId`. */
  translation?: string;
  translationId?: string;
  translationValues?: TextValues;
  value: string;
};

export type SelectBoxProps = {
  disabled?: boolean;
  hasError?: boolean;
  /** Says what is being chosen, to screen readers. */
  label?: string;
  onChange: (value: string) => void;
  options: readonly SelectOption[];
  /** While it is none of the options, the first one shows. */
  value: string;
};

/** The options with their texts, as pickers take them. */
export const usePickerOptions = (options: readonly SelectOption[]) => {
  const formatMessage = useFormatMessage();
  return options.map(({ translation, translationId, translationValues, value }) => ({
    label: translation || (translationId ? formatMessage({ id: translationId, values: translationValues }) : ''),
    value,
  }));
};

type FrameProps = Pick<SelectBoxProps, 'disabled' | 'hasError'> & { children: ReactNode };

export const SelectFrame = ({ children, disabled, hasError }: FrameProps) => (
  <Column
    justify="center"
    style={{
      backgroundColor: colors[disabled ? 'blue050' : 'white'],
      borderColor: colors[hasError ? 'red900' : 'blue100'],
      borderRadius: radius,
      borderWidth: 1,
      maxHeight: 52,
      minHeight: 52,
      overflow: 'hidden',
    }}
  >
    {children}
  </Column>
);
