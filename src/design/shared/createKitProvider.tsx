import type { PropsWithChildren, ReactNode } from 'react';
import type { Country } from '@/services/localization/countries';
import type { createLocalizationContext } from '@/services/localization/createLocalizationContext';
import type { createTranslationsContext } from '@/services/localization/createTranslationsContext';
import type { TranslationTable } from '@/services/localization/translate';
import { useTextTable } from '@/services/localization/useTextTable';
import { DimensionsProvider } from '@/services/view-helpers/DimensionsProvider';
import { SpokenLanguageProvider } from './spokenTexts';

type Kit = ReturnType<typeof createLocalizationContext> &
  Pick<ReturnType<typeof createTranslationsContext>, 'TranslationsProvider'> & {
    fetchTranslations: (locale: string) => Promise<TranslationTable>;
  };

type Texts = PropsWithChildren<{
  initialTranslations?: TranslationTable;
  /** What to show while the texts load. */
  loader?: ReactNode;
}>;

const textsOf = ({ useLocalization, fetchTranslations, TranslationsProvider }: Kit) =>
  function KitTexts({ initialTranslations, loader, children }: Texts) {
    const { language, locale } = useLocalization();
    const table = useTextTable(fetchTranslations, locale, initialTranslations);
    if (!table) return loader;
    return (
      <TranslationsProvider value={table}>
        <SpokenLanguageProvider value={language}>{children}</SpokenLanguageProvider>
      </TranslationsProvider>
    );
  };

/** Makes what stands above every screen whose components show texts of a kit or depend on the country. */
export const createKitProvider = (kit: Kit) => {
  const { LocalizationProvider } = kit;
  const KitTexts = textsOf(kit);
  return function KitProvider({ country, ...texts }: Texts & { country: Country }) {
    return (
      <DimensionsProvider>
        <LocalizationProvider initialCountry={country}>
          <KitTexts {...texts} />
        </LocalizationProvider>
      </DimensionsProvider>
    );
  };
};
