import { getApiBaseUrl } from '@/services/configuration/configuration';
import { createLocalizationContext } from '@/services/localization/createLocalizationContext';

export const { LocalizationProvider, useLocalization } = createLocalizationContext({ name: 'Auth' });

/** Gives the operation that puts the country's server before a path. */
export const useApiUrl = (): ((path: string) => string) => {
  const { country } = useLocalization();
  return (path) => getApiBaseUrl(country) + path;
};
