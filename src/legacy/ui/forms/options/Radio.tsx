import type { ReactNode } from 'react';
import { optionTypes } from '../../../constants/inputTypes';
import { useField } from '../../../forms/useField';
import { TranslationHoC } from '../../typography/TranslationHoC';
import { Option } from './Option';

type FieldOptions = NonNullable<Parameters<typeof useField>[1]>;

type Props = Pick<FieldOptions, 'onChange' | 'validate'> & {
  alignTop?: boolean;
  children?: ReactNode;
  disabled?: boolean;
  name: string;
  /** What the field holds when this one is chosen. */
  translation: ReactNode;
};

/** One of several choices that share a name. The field holds the text that `translation` or `translationId` gives. */
export const Radio = TranslationHoC({ alwaysRender: true })(
  ({ alignTop, children, disabled, name, onChange, translation, validate }: Props) => {
    const { input, meta } = useField(name, { onChange, validate });
    return (
      <Option
        alignTop={alignTop}
        checked={input.value === translation}
        disabled={disabled || meta.submitting}
        onChange={() => input.onChange(translation)}
        type={optionTypes.RADIO}
      >
        {children}
      </Option>
    );
  },
);
