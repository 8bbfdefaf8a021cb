/*
 * Answers questions with a sheet drawn by the provider, one at a time. `show` stores the options
 * together with the function that settles their promise; the sheet's answer removes it and settles
 * that promise.
 */
import { createContext, type PropsWithChildren, useContext, useRef, useState } from 'react';
import { Sheet } from './Sheet';
import type { ActionSheet, ActionSheetOptions } from './types';

type Show = (options: ActionSheetOptions) => Promise<number>;

/**
 * Without a provider no sheet can be drawn, so the question counts as left at once.
 */
const ShowContext = createContext<Show>(async ({ cancelIndex }) => cancelIndex);

/** Android has no sheet of its own. */
const Provider = ({ children }: PropsWithChildren) => {
  const [shown, setShown] = useState<{ options: ActionSheetOptions; answer: (index: number) => void } | null>(null);
  const leave = useRef(() => {});
  const show: Show = (options) =>
    new Promise((resolve) => {
      // A second tap may ask again before the first list stands.
      leave.current();
      // Kept even after an answer: a settled promise ignores a further `resolve`, so the next
      // question may call this without checking.
      leave.current = () => resolve(options.cancelIndex);
      const answer = (index: number) => {
        setShown(null);
        resolve(index);
      };
      setShown({ options, answer });
    });
  return (
    <ShowContext.Provider value={show}>
      {children}
      {shown && <Sheet {...shown.options} onAnswer={shown.answer} />}
    </ShowContext.Provider>
  );
};

export const actionSheet: ActionSheet = { Provider, useShow: () => useContext(ShowContext) };
