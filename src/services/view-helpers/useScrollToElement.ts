/*
 * Scrolls a parent to an element in two steps: `updateMeasures` stores where both stand in the
 * window, and `scrollToElement` works out the target from these places.
 */
import { type RefObject, useRef } from 'react';
import { type Measurable, measureInWindow } from './measureInWindow';

type Scrollable = Measurable & { scrollTo: (target: { x?: number; y?: number; animated?: boolean }) => void };

type Options = {
  element: RefObject<Measurable | null>;
  parent: RefObject<Scrollable | null>;
  options?: { direction?: 'horizontal' | 'vertical'; offset?: number; smooth?: boolean };
};

/** Scrolls to an element whose place was measured before: call `updateMeasures` whenever the contents have moved. */
export const useScrollToElement = ({ element, parent, options = {} }: Options) => {
  const { direction = 'vertical', offset = 0, smooth = true } = options;
  const axis = direction === 'vertical' ? 'y' : 'x';
  // A reference, not state: new measures needn't draw anything.
  const places = useRef<{ element?: number; parent?: number }>({});

  const updateMeasures = () => {
    measureInWindow(element.current, (frame) => {
      places.current.element = frame[axis];
    });
    measureInWindow(parent.current, (frame) => {
      places.current.parent = frame[axis];
    });
  };

  const scrollToElement = () => {
    const { element: to, parent: from } = places.current;
    // Does nothing until both places are known, or once the element is gone.
    if (to === undefined || from === undefined || !element.current) return;
    // An element at 500 in a parent at 100, with an offset of 20, gives 380.
    parent.current?.scrollTo({ [axis]: to - from - offset, animated: smooth });
  };

  return { scrollToElement, updateMeasures };
};
