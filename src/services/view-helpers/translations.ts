import { createLocalizationContext } from '../localization/createLocalizationContext';
import { createTextLoader } from '../localization/createTextLoader';
import { createTranslationsContext } from '../localization/createTranslationsContext';

/** The texts of the file picker. */

export const { LocalizationProvider, useLocalization } = createLocalizationContext({ name: 'ViewUtilities' });
export const { TranslationsProvider, useTranslate } = createTranslationsContext({ name: 'ViewUtilities' });

const german = () => import('./texts/de-DE.json');
const spanish = () => import('./texts/es-ES.json');
const french = () => import('./texts/fr-FR.json');
const italian = () => import('./texts/it-IT.json');

export const loadTexts = createTextLoader({
  'de-AT': german,
  'de-CH': german,
  'de-DE': german,
  'es-ES': spanish,
  'fr-CH': french,
  'fr-FR': french,
  'it-CH': italian,
  'it-IT': italian,
});
