/*
 * Puts a label above the selection field. The text is worked out once and given to both, so that
 * the field carries the same name as the label one sees.
 */
import { useFormatMessage } from '../../../i18n/useFormatMessage';
import { Column } from '../../layout/boxes';
import type { TextValues } from '../../typography/TranslationHoC';
import { FieldLabel } from '../input/FieldLabel';
import { Select as Field, type SelectProps } from '../select/Select';

type Props = SelectProps & { labelId?: string; labelValues?: TextValues; required?: boolean };

/** Chooses one of a short list, with a label above. */
export const Select = ({ label, labelId, labelValues, name, required, ...select }: Props) => {
  const formatMessage = useFormatMessage();
  // An empty `label` counts as none and gives way to `labelId`. With neither there is no text, and
  // nothing is translated.
  const text = label || (labelId && formatMessage({ id: labelId, values: labelValues }));
  return (
    <Column grow={0} shrink={0}>
      <FieldLabel htmlFor={name} required={required} translation={text} />
      <Field {...select} label={text} name={name} />
    </Column>
  );
};
