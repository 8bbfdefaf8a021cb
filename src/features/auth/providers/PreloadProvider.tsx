import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { useInitialKelvoraTranslations } from '@/design/kelvora-ui/translations';
import { useInitialUiToolkitTranslations } from '@/design/ui-toolkit/translations';
import type { TranslationTable } from '@/services/localization/translate';
import { useTextTable } from '@/services/localization/useTextTable';
import { once } from '@/services/primitives/once';
import { fetchAuthExperiments } from './experiments';
import { useLocalization } from './localization';
import { loadTranslations } from './translations';

type Preload = {
  /** Gives the one answer that was asked for when the package opened. */
  fetchExperiments: typeof fetchAuthExperiments;
  initialKelvoraUiTranslations: TranslationTable | undefined;
  initialUiToolkitTranslations: TranslationTable | undefined;
  translations: TranslationTable | undefined;
};

const PreloadContext = createContext<Preload | undefined>(undefined);
PreloadContext.displayName = 'Auth.PreloadContext';

/** Starts everything that the pages wait for. */
export const PreloadProvider = ({ children }: PropsWithChildren) => {
  const { locale } = useLocalization();
  const [fetchExperiments] = useState(() => once(fetchAuthExperiments));
  useEffect(() => {
    fetchExperiments();
  }, [fetchExperiments]);
  const preload: Preload = {
    fetchExperiments,
    initialKelvoraUiTranslations: useInitialKelvoraTranslations(locale),
    initialUiToolkitTranslations: useInitialUiToolkitTranslations(locale),
    translations: useTextTable(loadTranslations, locale),
  };
  return <PreloadContext value={preload}>{children}</PreloadContext>;
};

export const usePreload = (): Preload => {
  const preload = useContext(PreloadContext);
  if (preload) return preload;
  throw new Error('You must wrap the component using usePreload() in a PreloadProvider!');
};
