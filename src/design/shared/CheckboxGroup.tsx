/*
 * Shares one list of ticked values with the controls inside a group, by way of a context. A
 * control calls the context's `onChange` with its value; the group works out the next list, stores
 * it unless the caller supplies `checked`, and reports it. The default context has `isGroup`
 * false, which tells a control that it stands alone.
 */
import { createContext, type PropsWithChildren, use, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { noop } from '@/services/primitives/noop';
import { useControllableProp } from './useControllableProp';

type Values = readonly string[];

export type CheckboxGroupState = {
  isGroup: boolean;
  name?: string;
  checked: Values;
  defaultChecked: Values;
  /** Ticks or unticks a value. */
  onChange: (event: GestureResponderEvent | undefined, isChecked: boolean, value: string) => void;
};

const CheckboxGroupContext = createContext<CheckboxGroupState>({
  isGroup: false,
  checked: [],
  defaultChecked: [],
  onChange: noop,
});

/** With these two, other controls can join a group. */
export const CheckboxGroupProvider = CheckboxGroupContext.Provider;
export const useCheckboxGroup = (): CheckboxGroupState => use(CheckboxGroupContext);

export type CheckboxGroupProps = PropsWithChildren<{
  name: string;
  /** With it the group only reports what would change. */
  checked?: Values;
  defaultChecked?: Values;
  /** Gets the values in the order in which they were ticked. */
  onChange?: (event: GestureResponderEvent | undefined, checked: Values) => void;
}>;

export function CheckboxGroup({ name, checked, defaultChecked = [], onChange = noop, children }: CheckboxGroupProps) {
  // `defaultChecked` counts on the first render only; changing it later leaves the stored values
  // as they are.
  const [own, setOwn] = useState(defaultChecked);
  const { isControlled, value: shown } = useControllableProp(checked, own);
  const change: CheckboxGroupState['onChange'] = (event, isChecked, value) => {
    const others = shown.filter((each) => each !== value);
    // Ticking a value twice adds nothing: from ['a'], ticking 'b' gives ['a', 'b'], ticking 'a'
    // keeps the same array and unticking it gives [].
    const next = !isChecked ? others : shown.includes(value) ? shown : [...shown, value];
    if (!isControlled) setOwn(next);
    onChange(event, next);
  };
  return (
    <CheckboxGroupContext value={{ isGroup: true, name, checked: shown, defaultChecked, onChange: change }}>
      {children}
    </CheckboxGroupContext>
  );
}
