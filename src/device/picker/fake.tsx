import { type ComponentProps, createElement, useEffect } from 'react';
import { settable } from '../../testing/fakes';
import type { Picker as Contract } from './types';

/** What the picker was told; null while none is mounted. `pickerFake.shown?.onChange(value)` plays a choice. */
export const pickerFake = settable(() => ({ shown: null as ComponentProps<Contract> | null }));

export const pickerIsWheel = false as boolean;

export const Picker: Contract = (props) => {
  useEffect(() => {
    pickerFake.shown = props;
    return () => {
      pickerFake.shown = null;
    };
  });
  return createElement('Picker', { accessibilityLabel: props.label });
};
