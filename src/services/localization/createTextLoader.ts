import type { Language } from './countries';
import { getLanguage } from './getLanguage';
import type { TranslationTable } from './translate';

type Loader = () => Promise<{ default: TranslationTable }>;

/** A country may have texts of its own beside those of its language. */
type Loaders = Readonly<Record<Language, Loader> & Partial<Record<'de-AT' | 'de-CH', Loader>>>;

/**
 * Gives a package's texts, loaded when needed: `createTextLoader({ it: () => import('./texts/it-IT.json'), … })`. A table
 * that can't be loaded counts as empty, and the next ask tries again.
 */
export const createTextLoader = (loaders: Loaders) => {
  const byLocale = new Map<string, Loader>(Object.entries(loaders));
  return async (locale: string): Promise<TranslationTable> => {
    const load = byLocale.get(locale) ?? loaders[getLanguage(locale)];
    try {
      return (await load()).default;
    } catch {
      return {};
    }
  };
};
