/*
 * Builds the provider that a kit's screens stand under. Control runs from the outside in: the
 * country settles the locale, the locale picks the table of texts, and the language goes on to the
 * spoken texts. `createKitProvider` is meant to be called once per kit, outside rendering, because
 * each call makes new component types and React would remount everything below them.
 */
import { type PropsWithChildren, useState } from 'react';
import type { Country } from '@/services/localization/countries';
import type { TranslationTable } from '@/services/localization/translate';
import { DimensionsProvider } from '@/services/view-helpers/DimensionsProvider';
import type { createKitTranslations } from './createKitTranslations';
import { SpokenLanguageProvider } from './spokenTexts';

type Kit = Pick<
  ReturnType<typeof createKitTranslations>,
  'getTranslations' | 'LocalizationProvider' | 'TranslationsProvider' | 'useLocalization'
>;

/** A table given at first serves the locale given at first. */
type Texts = PropsWithChildren<{ initialTranslations?: TranslationTable }>;

const textsOf = ({ getTranslations, TranslationsProvider, useLocalization }: Kit) =>
  function KitTexts({ initialTranslations, children }: Texts) {
    // Reads what `LocalizationProvider` supplies, so this has to be a component of its own beneath
    // that provider.
    const { language, locale } = useLocalization();
    // State without a setter keeps the first pair for good; a table passed later is ignored.
    const [first] = useState({ locale, table: initialTranslations });
    // After a change of locale the kit's own table takes over, and on return to the first locale
    // the given one serves again.
    const given = locale === first.locale ? first.table : undefined;
    return (
      <TranslationsProvider value={given ?? getTranslations(locale)}>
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
