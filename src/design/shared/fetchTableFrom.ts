import type { Language } from '@/services/localization/countries';
import type { TranslationTable } from '@/services/localization/translate';

const languages = new Map<string, Language>([
  ['de-AT', 'de'],
  ['de-CH', 'de'],
  ['de-DE', 'de'],
  ['es-ES', 'es'],
  ['fr-CH', 'fr'],
  ['fr-FR', 'fr'],
]);

/**
 * Loads one of the tables that are bundled with a kit: the whole app stands under its providers and would stay blank if a
 * table failed to arrive. Italian serves all other locales.
 */
export const fetchTableFrom =
  (tables: Readonly<Record<Language, TranslationTable>>) =>
  async (locale: string): Promise<TranslationTable> =>
    tables[languages.get(locale) ?? 'it'];
