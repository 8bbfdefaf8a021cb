import type { PropsWithChildren, ReactNode } from 'react';
import type { Country } from '@/services/localization/countries';
import type { TranslationTable } from '@/services/localization/translate';
import { useTextTable } from '@/services/localization/useTextTable';
import { DimensionsProvider } from '@/services/view-helpers/DimensionsProvider';
import { SpokenLanguageProvider } from '../shared/spokenTexts';
import { fetchTranslations, LocalizationProvider, TranslationsProvider, useLocalization } from './translations';

type Props = PropsWithChildren<{
  country: Country;
  initialTranslations?: TranslationTable;
  /** What to show while the texts load. */
  loader?: ReactNode;
}>;

/** Stands above every screen whose components show texts of the kit or depend on the country. */
export function KelvoraProvider({ country, ...props }: Props) {
  return (
    <DimensionsProvider>
      <LocalizationProvider initialCountry={country}>
        <Texts {...props} />
      </LocalizationProvider>
    </DimensionsProvider>
  );
}

function Texts({ initialTranslations, loader, children }: Omit<Props, 'country'>) {
  const { language, locale } = useLocalization();
  const table = useTextTable(fetchTranslations, locale, initialTranslations);
  if (!table) return loader;
  return (
    <TranslationsProvider value={table}>
      <SpokenLanguageProvider value={language}>{children}</SpokenLanguageProvider>
    </TranslationsProvider>
  );
}

/** The window's dimensions alone, without texts. */
export function UiOnlyKelvoraProvider({ children }: PropsWithChildren) {
  return <DimensionsProvider>{children}</DimensionsProvider>;
}
