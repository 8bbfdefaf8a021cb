import type { TranslationTable } from './translate';

const locales = ['de-AT', 'de-CH', 'de-DE', 'es-ES', 'fr-CH', 'fr-FR', 'it-CH', 'it-IT'] as const;

export type TextLocale = (typeof locales)[number];

type Loader = () => Promise<{ default: TranslationTable }>;

/**
 * Gives a package's texts, loaded when needed: `createTextLoader({ 'it-IT': () => import('./texts/it-IT.json'), … })`.
 * A locale without texts gets the Italian ones. A table that can't be loaded counts as empty, and the next ask tries again.
 */
export const createTextLoader =
  (loaders: Readonly<Record<TextLocale, Loader>>) =>
  async (locale: string): Promise<TranslationTable> => {
    const known = locales.find((name) => name === locale) ?? 'it-IT';
    try {
      return (await loaders[known]()).default;
    } catch {
      return {};
    }
  };
