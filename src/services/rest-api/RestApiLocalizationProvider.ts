import { getApiBaseUrl } from '../configuration/configuration';
import { createLocalizationContext } from '../localization/createLocalizationContext';

const { LocalizationProvider, useLocalization } = createLocalizationContext({ name: 'RestApi' });

/** Says whose country's servers the accessors below it call. */
export const RestApiLocalizationProvider = LocalizationProvider;

export const useApiBaseUrl = (): string => getApiBaseUrl(useLocalization().country);
