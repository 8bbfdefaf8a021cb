import { createLocalizationContext } from '@/services/localization/createLocalizationContext';
import { createTranslationsContext } from '@/services/localization/createTranslationsContext';
import type { TranslationTable } from '@/services/localization/translate';
import { useTextTable } from '@/services/localization/useTextTable';
import { fetchTableFrom } from '../shared/fetchTableFrom';
import de from './texts/de-DE.json';
import es from './texts/es-ES.json';
import fr from './texts/fr-FR.json';
import it from './texts/it-IT.json';

const name = 'UiToolkit';

export const { LocalizationProvider, useLocalization } = createLocalizationContext({ name });
export const { Translation, TranslationsProvider, useTranslate, useTranslation } = createTranslationsContext({ name });

export const fetchTranslations = fetchTableFrom({ de, es, fr, it });

/** Lets a package have the table before it mounts the provider, which then needn't wait. */
export const useInitialUiToolkitTranslations = (locale: string, initialTranslations?: TranslationTable) =>
  useTextTable(fetchTranslations, locale, initialTranslations);
