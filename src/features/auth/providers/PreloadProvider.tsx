import { createContext, type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { useInitialKelvoraTranslations } from '@/design/kelvora-ui/translations';
import { useInitialUiToolkitTranslations } from '@/design/ui-toolkit/translations';
import type { TranslationTable } from '@/services/localization/translate';
import { fetchAuthExperiments } from './experiments';
import { useLocalization } from './localization';
import { useTranslationsTable } from './translations';

type FetchExperiments = typeof fetchAuthExperiments;

type Preload = {
  /** Gives the one answer that was asked for when the package opened. */
  fetchExperiments: FetchExperiments;
  initialKelvoraUiTranslations: TranslationTable | undefined;
  initialUiToolkitTranslations: TranslationTable | undefined;
  translations: TranslationTable | undefined;
};

const PreloadContext = createContext<Preload | undefined>(undefined);
PreloadContext.displayName = 'Auth.PreloadContext';

const once = <Result,>(operation: () => Promise<Result>): (() => Promise<Result>) => {
  let result: Promise<Result> | undefined;
  return () => {
    result ??= operation();
    return result;
  };
};

type TextsProps = PropsWithChildren<{ fetchExperiments: FetchExperiments; locale: string }>;

const TextsPreload = ({ children, fetchExperiments, locale }: TextsProps) => {
  const preload: Preload = {
    fetchExperiments,
    initialKelvoraUiTranslations: useInitialKelvoraTranslations(locale),
    initialUiToolkitTranslations: useInitialUiToolkitTranslations(locale),
    translations: useTranslationsTable(locale),
  };
  return <PreloadContext value={preload}>{children}</PreloadContext>;
};

/** Starts everything that the pages wait for. */
export const PreloadProvider = ({ children }: PropsWithChildren) => {
  const { locale } = useLocalization();
  const [fetchExperiments] = useState(() => once(fetchAuthExperiments));
  useEffect(() => {
    fetchExperiments();
  }, [fetchExperiments]);
  return (
    // The kits hold on to the locale that they are given first.
    <TextsPreload key={locale} fetchExperiments={fetchExperiments} locale={locale}>
      {children}
    </TextsPreload>
  );
};

export const usePreload = (): Preload => {
  const preload = useContext(PreloadContext);
  if (preload) return preload;
  throw new Error('You must wrap the component using usePreload() in a PreloadProvider!');
};
