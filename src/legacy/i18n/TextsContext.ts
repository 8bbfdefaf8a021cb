/*
 * Hands the table of texts down to components.
 */
import { createContext, useContext } from 'react';
import type { TranslationTable } from '@/services/localization/translate';

export const TextsContext = createContext<TranslationTable | null>(null);

export const useTexts = (): TranslationTable => {
  const texts = useContext(TextsContext);
  // An empty table passes too; null means no provider.
  if (texts) return texts;
  throw new Error("The older application's texts need an IntlProvider around them.");
};
