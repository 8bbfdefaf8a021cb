/*
 * Creates the contexts and the loader that `ViewUtilitiesProvider` joins: the locale held by the
 * first context decides which texts are loaded for the second.
 */
import { createLocalizationContext } from '../localization/createLocalizationContext';
import { createTextLoader } from '../localization/createTextLoader';
import { createTranslationsContext } from '../localization/createTranslationsContext';

/** The texts of the file picker. */

export const { LocalizationProvider, useLocalization } = createLocalizationContext({ name: 'ViewUtilities' });
export const { TranslationsProvider, useTranslate } = createTranslationsContext({ name: 'ViewUtilities' });

/**
 * Each import sits in a function, so a language's file is loaded only once its function is called.
 */
export const loadTexts = createTextLoader({
  de: () => import('./texts/de-DE.json'),
  es: () => import('./texts/es-ES.json'),
  fr: () => import('./texts/fr-FR.json'),
  it: () => import('./texts/it-IT.json'),
});
