import type { ReactNode } from 'react';
import { countrySelector } from '../api/configSelectors';
import { useSelector } from '../model/storeBindings';
import { getTranslations } from './getTranslations';
import { TextsContext } from './TextsContext';

const translations = getTranslations();
const noTexts = {};

/** Gives the older screens their texts. In a country without any, they show the texts' ids. */
export const IntlProvider = ({ children }: { children: ReactNode }) => {
  const country = useSelector(countrySelector()) ?? '';
  return <TextsContext value={translations[country] ?? noTexts}>{children}</TextsContext>;
};
IntlProvider.displayName = 'Components.IntlProvider';
