import type { Language } from './countries';

const languages = new Map<string, Language>([
  ['de-AT', 'de'],
  ['de-CH', 'de'],
  ['de-DE', 'de'],
  ['es-ES', 'es'],
  ['fr-CH', 'fr'],
  ['fr-FR', 'fr'],
]);

/** The language of a locale's texts. Italian serves all that the app doesn't know. */
export const getLanguage = (locale: string): Language => languages.get(locale) ?? 'it';
