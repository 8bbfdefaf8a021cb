/*
 * Creates the kit's translation hooks and providers from its German, Spanish, French and Italian
 * texts. One hook leaves under a name of the kit's own.
 */
import { createKitTranslations } from '../shared/createKitTranslations';
import de from './texts/de-DE.json';
import es from './texts/es-ES.json';
import fr from './texts/fr-FR.json';
import it from './texts/it-IT.json';

export const {
  fetchTranslations,
  getTranslations,
  LocalizationProvider,
  Translation,
  TranslationsProvider,
  useInitialTranslations: useInitialUiToolkitTranslations,
  useLocalization,
  useTranslate,
  useTranslation,
} = createKitTranslations('UiToolkit', { de, es, fr, it });
