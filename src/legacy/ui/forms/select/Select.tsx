import { useField } from '../../../forms/useField';
import { shouldErrorBeShown } from '../../../utils/fieldFeedback';
import { SelectBox } from './SelectBox';
import type { SelectBoxProps, SelectOption } from './SelectFrame';

type FieldOptions = NonNullable<Parameters<typeof useField>[1]>;

export type SelectProps = Pick<FieldOptions, 'onChange' | 'validate'> &
  Pick<SelectBoxProps, 'disabled' | 'label'> & {
    /** Turns what the field holds into an option's value, and `mapTo` back; for fields that hold more than a text. */
    mapFrom?: (stored: unknown) => string;
    mapTo?: (value: string) => unknown;
    name: string;
    options: Iterable<SelectOption>;
  };

const identity = (value: string): unknown => value;

/** A field of a form that holds one of a short list. It holds nothing until the user chooses. */
export const Select = ({
  disabled = false,
  label,
  mapFrom = String,
  mapTo = identity,
  name,
  onChange,
  options,
  validate,
}: SelectProps) => {
  const { input, meta } = useField(name, { onChange, validate });
  const offered = [...options].filter((option) => !option.disabled);
  if (offered.length === 0) return null;
  return (
    <SelectBox
      disabled={disabled || meta.submitting || offered.length === 1}
      hasError={shouldErrorBeShown({ meta, value: input.value })}
      label={label}
      onChange={(value) => input.onChange(mapTo(value))}
      options={offered}
      value={mapFrom(input.value)}
    />
  );
};
