import { cloneElement, type ReactElement } from 'react';
import type { useField } from '../../../forms/useField';
import type { MapShape } from '../../../types/MapShape';
import { Option, type OptionProps } from './Option';

type FieldOptions = NonNullable<Parameters<typeof useField>[1]>;

/** One of the options of a question. Callers keep more in it, which the groups leave alone. */
export type OptionRecord = MapShape<{ id: string; disabled?: boolean }>;

/** What the row's content gets beside its own props, so that it can hold a text field of its own. */
export type FillableProps = {
  checked: boolean;
  /** The text that was typed beside the option. */
  value: string;
  onItemChange: (text: string) => void;
};

export type GroupProps = FieldOptions & { children: ReactElement<Partial<FillableProps>>; name: string };

type Props = Pick<OptionProps, 'type'> & {
  children: GroupProps['children'];
  checked: boolean;
  field: ReturnType<typeof useField>;
  /** What the field holds after a tap (without a text) or after typing; nothing if it stays as it is. */
  getNext: (text?: string) => unknown;
  option: OptionRecord;
  text: string;
};

/** Every change also counts as leaving the field, so that its error can show at once. */
export const GroupOption = ({ checked, children, field: { input, meta }, getNext, option, text, type }: Props) => {
  const choose = (entered?: string) => {
    const next = getNext(entered);
    if (next === undefined) return;
    input.onChange(next);
    input.onBlur();
  };
  return (
    <Option
      checked={checked}
      disabled={option.get('disabled') || meta.submitting}
      onChange={() => choose()}
      type={type}
    >
      {cloneElement(children, { checked, onItemChange: choose, value: text })}
    </Option>
  );
};
