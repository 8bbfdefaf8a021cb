import { createTextLoader } from '@/services/localization/createTextLoader';
import { createTranslationsContext } from '@/services/localization/createTranslationsContext';

export const { Translation, TranslationsProvider, useTranslation } = createTranslationsContext({ name: 'Auth' });

const german = () => import('../texts/de-DE.json');
const spanish = () => import('../texts/es-ES.json');
const french = () => import('../texts/fr-FR.json');
const italian = () => import('../texts/it-IT.json');

export const loadTranslations = createTextLoader({
  'de-AT': german,
  'de-CH': german,
  'de-DE': german,
  'es-ES': spanish,
  'fr-CH': french,
  'fr-FR': french,
  'it-CH': italian,
  'it-IT': italian,
});
