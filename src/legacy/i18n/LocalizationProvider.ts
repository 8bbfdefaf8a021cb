/*
 * Creates a localization provider and its hook under the name `Legacy`.
 */
import { createLocalizationContext } from '@/services/localization/createLocalizationContext';

export const { LocalizationProvider, useLocalization } = createLocalizationContext({ name: 'Legacy' });
