import type { BackButton } from './types';

let listeners: ReadonlyArray<() => boolean> = [];

/** An open modal keeps the key to itself, as on the phone. */
const onKey = ({ key }: KeyboardEvent) => {
  if (key === 'Escape') listeners.findLast((onBack) => onBack());
};

/** Escape plays the key. The browser's own button leaves the page, as there is no address bar to go back in. */
export const backButton: BackButton = {
  listen: (onBack) => {
    window.addEventListener('keyup', onKey);
    listeners = [...listeners, onBack];
    return () => {
      listeners = listeners.filter((listener) => listener !== onBack);
    };
  },
};
