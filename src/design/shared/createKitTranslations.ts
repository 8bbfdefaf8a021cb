import type { Language } from '@/services/localization/countries';
import { createLocalizationContext } from '@/services/localization/createLocalizationContext';
import { createTranslationsContext } from '@/services/localization/createTranslationsContext';
import { getLanguage } from '@/services/localization/getLanguage';
import type { TranslationTable } from '@/services/localization/translate';

type Tables = Readonly<Record<Language, TranslationTable>>;

/**
 * A kit's texts and the country that it is drawn for. The texts are bundled: the whole app stands under the kits and would
 * stay blank if a table failed to arrive.
 */
export const createKitTranslations = (name: string, tables: Tables) => {
  const getTranslations = (locale: string): TranslationTable => tables[getLanguage(locale)];
  return {
    ...createLocalizationContext({ name }),
    ...createTranslationsContext({ name }),
    getTranslations,
    fetchTranslations: async (locale: string) => getTranslations(locale),
    /** For packages that hand the table to the kit's provider themselves. */
    useInitialTranslations: (locale: string, initialTranslations = getTranslations(locale)) => initialTranslations,
  };
};
