/*
 * Joins a label and a field for several lines under one name. The inner field takes its
 * placeholder through its translation props, so these are filled from the `placeholder` ones here,
 * while the label's own go to `FieldLabel`. `grow` also serves as the column's `shrink`: at the
 * default 0 it neither fills spare room nor gives way.
 */
import type { ComponentProps } from 'react';
import { Column } from '../../layout/boxes';
import type { TextValues } from '../../typography/TranslationHoC';
import { FieldLabel } from '../input/FieldLabel';
import { Textarea as Field } from '../textarea/Textarea';

/**
 * The template type drops each prop whose name begins with "translation", since the component
 * fills those itself.
 */
type Props = Omit<ComponentProps<typeof Field>, 'lowercase' | `translation${string}` | 'uppercase'> & {
  /** Wins over `labelId`. Without any label there is no room for one. */
  label?: string;
  labelId?: string;
  labelValues?: TextValues;
  placeholder?: string;
  placeholderId?: string;
  placeholderValues?: TextValues;
  required?: boolean;
};

/** A field for several lines with its label above. */
export const Textarea = ({
  grow = 0,
  label,
  labelId,
  labelValues,
  placeholder,
  placeholderId,
  placeholderValues,
  required,
  ...field
}: Props) => (
  <Column grow={grow} shrink={grow}>
    <FieldLabel
      htmlFor={field.name}
      required={required}
      translation={label}
      translationId={labelId}
      translationValues={labelValues}
    />
    <Field
      {...field}
      grow={grow}
      translation={placeholder}
      translationId={placeholderId}
      translationValues={placeholderValues}
    />
  </Column>
);
