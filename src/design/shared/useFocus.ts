import { useState } from 'react';

type Options = { disabled: boolean; onFocus?: () => void; onBlur?: () => void };

/** Whether a field has the focus. One that is disabled loses it without a word. */
export const useFocus = ({ disabled, onFocus, onBlur }: Options) => {
  const [focused, setFocused] = useState(false);
  if (focused && disabled) setFocused(false);
  const listeners = {
    onFocus: () => {
      setFocused(true);
      onFocus?.();
    },
    onBlur: () => {
      setFocused(false);
      onBlur?.();
    },
  };
  return { focused, listeners };
};
