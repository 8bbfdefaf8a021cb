import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { type History, useHistory, useLocation } from './router';

const NavigationIndexContext = createContext(0);

/** Counts how deep the router around it is, for a history that doesn't know its own position. */
export const NavigationIndexProvider = ({ children }: PropsWithChildren) => {
  const history = useHistory();
  const [depth, setDepth] = useState(0);
  useEffect(
    () =>
      history.listen((_location, action) => {
        if (action === 'PUSH') setDepth((before) => before + 1);
        if (action === 'POP') setDepth((before) => before - 1);
      }),
    [history],
  );
  return <NavigationIndexContext value={depth}>{children}</NavigationIndexContext>;
};

/** The position in the nearest router's stack: above 0 there is something to go back to. */
export const useNavigationIndex = (): number => {
  const { index }: Partial<History> = useHistory();
  const depth = useContext(NavigationIndexContext);
  // The history is the same object at every position; the location is what draws the caller again.
  useLocation();
  return index ?? depth;
};
