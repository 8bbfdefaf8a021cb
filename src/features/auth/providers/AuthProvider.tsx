import type { PropsWithChildren } from 'react';
import type { Country } from '@/services/localization/countries';
import { LocalizationProvider } from './localization';

/** Says for which country everything of the package below it works. A new country needs a new provider. */
export const AuthProvider = ({ children, country }: PropsWithChildren<{ country: Country }>) => (
  <LocalizationProvider initialCountry={country}>{children}</LocalizationProvider>
);
