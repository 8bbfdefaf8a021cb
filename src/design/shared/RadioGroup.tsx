/*
 * Holds the chosen value of a group and hands it down by context. A control in the group calls
 * `onChange` with its value; the group stores that if it isn't controlled, then tells its caller,
 * and the new `checked` flows back down.
 */
import { createContext, type PropsWithChildren, use, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { noop } from '@/services/primitives/noop';
import { useControllableProp } from './useControllableProp';

export type RadioGroupState = {
  isGroup: boolean;
  name?: string;
  checked?: string;
  defaultChecked?: string;
  /** Chooses a value. */
  onChange: (event: GestureResponderEvent | undefined, value: string) => void;
};

/**
 * Outside a group nothing is checked and choosing has no effect; `isGroup` lets a control tell the
 * difference.
 */
const RadioGroupContext = createContext<RadioGroupState>({ isGroup: false, onChange: noop });

/** With these two, other controls can join a group. */
export const RadioGroupProvider = RadioGroupContext.Provider;
export const useRadioGroup = (): RadioGroupState => use(RadioGroupContext);

export type RadioGroupProps = PropsWithChildren<{
  name: string;
  /** With it the group only reports what was chosen. */
  checked?: string;
  defaultChecked?: string;
  onChange?: RadioGroupState['onChange'];
}>;

export function RadioGroup({ name, checked, defaultChecked, onChange = noop, children }: RadioGroupProps) {
  // Read at the first render only: a later change of `defaultChecked` doesn't move the choice.
  const [own, setOwn] = useState(defaultChecked);
  const { isControlled, value: shown } = useControllableProp(checked, own);
  const choose: RadioGroupState['onChange'] = (event, value) => {
    if (!isControlled) setOwn(value);
    onChange(event, value);
  };
  return (
    <RadioGroupContext value={{ isGroup: true, name, checked: shown, defaultChecked, onChange: choose }}>
      {children}
    </RadioGroupContext>
  );
}
