/*
 * Binds the texts of the package to a context and to one loader. Each language is a dynamic
 * import, so its file is loaded only when the loader calls for it.
 */
import { createTextLoader } from '@/services/localization/createTextLoader';
import { createTranslationsContext } from '@/services/localization/createTranslationsContext';

export const { Translation, TranslationsProvider, useTranslation } = createTranslationsContext({ name: 'Auth' });

export const loadTranslations = createTextLoader({
  de: () => import('../texts/de-DE.json'),
  es: () => import('../texts/es-ES.json'),
  fr: () => import('../texts/fr-FR.json'),
  it: () => import('../texts/it-IT.json'),
});
