import { createContext, use } from 'react';

const SheetFrameContext = createContext(false);

/** Stands around what is drawn in a card, whose width says nothing of the window's. */
export const SheetFrameProvider = SheetFrameContext.Provider;

export const useIsInSheetFrame = (): boolean => use(SheetFrameContext);
