import { useState } from 'react';

/**
 * Whether an owner keeps a control's value, which is settled at the control's first drawing, and the value to show: the
 * owner's, or the control's own.
 */
export const useControllableProp = <Value>(prop: Value | undefined, fallback: Value) => {
  const [isControlled] = useState(prop !== undefined);
  return { isControlled, value: isControlled && prop !== undefined ? prop : fallback };
};
