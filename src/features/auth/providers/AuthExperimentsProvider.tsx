import { type PropsWithChildren, useCallback, useState } from 'react';
import { ExperimentsProvider } from '@/services/experiments/ExperimentsProvider';
import { useLocation } from '@/services/router/router';
import { usePreload } from './PreloadProvider';

/** Draws its children once it is settled which look they wear. */
export const AuthExperimentsProvider = ({ children }: PropsWithChildren) => {
  const { fetchExperiments } = usePreload();
  const { search } = useLocation();
  const [hasEnded, setHasEnded] = useState(false);
  // The provider assigns anew whenever it gets another operation.
  const end = useCallback(async () => setHasEnded(true), []);
  return (
    <ExperimentsProvider fetchExperiments={fetchExperiments} onEnd={end} url={search}>
      {hasEnded && children}
    </ExperimentsProvider>
  );
};
