/*
 * Keeps a list of the ids of open dialogs and shares it with its setter through a context. Asking
 * and changing both go through `useDialogs`, which throws when no provider is above.
 */
import { createContext, type PropsWithChildren, use, useState } from 'react';

type Dialogs = { open: readonly string[]; setOpen: (change: (open: readonly string[]) => readonly string[]) => void };

const DialogsContext = createContext<Dialogs | undefined>(undefined);

/** Knows which dialogs are open. */
export function DialogProvider({ children }: PropsWithChildren) {
  const [open, setOpen] = useState<readonly string[]>([]);
  return <DialogsContext value={{ open, setOpen }}>{children}</DialogsContext>;
}

const useDialogs = (): Dialogs => {
  const dialogs = use(DialogsContext);
  if (!dialogs) throw new Error('A dialog needs a DialogProvider above it.');
  return dialogs;
};

export const useIsDialogOpen = (id: string): boolean => useDialogs().open.includes(id);

/** Opens and closes the dialog of that id. */
export const useDialog = (id: string): readonly [open: () => void, close: () => void] => {
  // Both changes work on the latest list, so two calls in one event add up: the first `open` makes
  // it ['question'], the second finds the id and returns the same list.
  const { setOpen } = useDialogs();
  return [
    () => setOpen((open) => (open.includes(id) ? open : [...open, id])),
    () => setOpen((open) => open.filter((each) => each !== id)),
  ];
};
