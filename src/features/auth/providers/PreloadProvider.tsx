/*
 * Starts the experiments request and the loading of texts side by side, above the providers that
 * wait for them, so that neither waits for the other. Both are shared through one context, which
 * `usePreload` reads.
 */
import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import type { TranslationTable } from '@/services/localization/translate';
import { useTextTable } from '@/services/localization/useTextTable';
import { once } from '@/services/primitives/once';
import { fetchAuthExperiments } from './experiments';
import { useLocalization } from './localization';
import { loadTranslations } from './translations';

type Preload = {
  /** Gives the one answer that was asked for when the package opened. */
  fetchExperiments: typeof fetchAuthExperiments;
  /**
   * Undefined until loaded; `RootProviders` draws nothing meanwhile.
   */
  translations: TranslationTable | undefined;
};

const PreloadContext = createContext<Preload | undefined>(undefined);
PreloadContext.displayName = 'Auth.PreloadContext';

/** Starts everything that the pages wait for. */
export const PreloadProvider = ({ children }: PropsWithChildren) => {
  const { locale } = useLocalization();
  // The state initializer keeps one wrapped function for the life of the provider; wrapping on
  // each render would lose the remembered answer and ask again.
  const [fetchExperiments] = useState(() => once(fetchAuthExperiments));
  useEffect(() => {
    fetchExperiments();
  }, [fetchExperiments]);
  const translations = useTextTable(loadTranslations, locale);
  return <PreloadContext value={{ fetchExperiments, translations }}>{children}</PreloadContext>;
};

export const usePreload = (): Preload => {
  const preload = useContext(PreloadContext);
  if (preload) return preload;
  throw new Error('You must wrap the component using usePreload() in a PreloadProvider!');
};
