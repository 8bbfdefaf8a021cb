/*
 * Puts a locale and the texts for it around its children. The localization provider has to be the
 * outer one, since `TextsProvider` reads the locale from it to choose the table.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import type { Country } from '../localization/countries';
import type { TranslationTable } from '../localization/translate';
import { useTextTable } from '../localization/useTextTable';
import { LocalizationProvider, loadTexts, TranslationsProvider, useLocalization } from './translations';

type Texts = PropsWithChildren<{ initialTranslations?: TranslationTable; loader?: ReactNode }>;

const TextsProvider = ({ children, initialTranslations, loader = null }: Texts) => {
  const { locale } = useLocalization();
  const texts = useTextTable(loadTexts, locale, initialTranslations);
  // Until there is a table the children aren't mounted at all; the loader stands in their place,
  // or nothing when none is given.
  return texts ? <TranslationsProvider value={texts}>{children}</TranslationsProvider> : loader;
};

/** What the file picker needs around it. */
export const ViewUtilitiesProvider = ({ country, ...texts }: Texts & { country: Country }) => (
  <LocalizationProvider initialCountry={country}>
    <TextsProvider {...texts} />
  </LocalizationProvider>
);
