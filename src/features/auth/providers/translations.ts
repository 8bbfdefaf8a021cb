import { useEffect, useState } from 'react';
import { createTextLoader } from '@/services/localization/createTextLoader';
import { createTranslationsContext } from '@/services/localization/createTranslationsContext';
import type { TranslationTable } from '@/services/localization/translate';

export const { Translation, TranslationsProvider, useTranslation } = createTranslationsContext({ name: 'Auth' });

const german = () => import('../texts/de-DE.json');
const spanish = () => import('../texts/es-ES.json');
const french = () => import('../texts/fr-FR.json');
const italian = () => import('../texts/it-IT.json');

export const loadTranslations = createTextLoader({
  'de-AT': german,
  'de-CH': german,
  'de-DE': german,
  'es-ES': spanish,
  'fr-CH': french,
  'fr-FR': french,
  'it-CH': italian,
  'it-IT': italian,
});

/** The table of the locale, nothing while it loads. */
export const useTranslationsTable = (locale: string): TranslationTable | undefined => {
  const [loaded, setLoaded] = useState<{ locale: string; table: TranslationTable }>();
  useEffect(() => {
    let isWanted = true;
    loadTranslations(locale).then((table) => {
      // One that couldn't be loaded is empty. A page waits rather than show the ids of its texts.
      if (isWanted && Object.keys(table).length > 0) setLoaded({ locale, table });
    });
    return () => {
      isWanted = false;
    };
  }, [locale]);
  return loaded?.locale === locale ? loaded.table : undefined;
};
