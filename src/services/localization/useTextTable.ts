import { useEffect, useState } from 'react';
import type { TranslationTable } from './translate';

/**
 * The texts of a locale. Nothing while they load, nor when they couldn't be loaded and so are empty: a screen waits rather
 * than show the ids of its texts. A table given at first serves the locale given at first.
 */
export const useTextTable = (
  load: (locale: string) => Promise<TranslationTable>,
  locale: string,
  initialTable?: TranslationTable,
): TranslationTable | undefined => {
  const [first] = useState({ locale, table: initialTable });
  const [loaded, setLoaded] = useState<{ locale: string; table: TranslationTable }>();
  const given = locale === first.locale ? first.table : undefined;
  useEffect(() => {
    if (given) return;
    let isPresent = true;
    load(locale).then((table) => {
      if (isPresent && Object.keys(table).length > 0) setLoaded({ locale, table });
    });
    return () => {
      isPresent = false;
    };
  }, [given, load, locale]);
  return given ?? (loaded?.locale === locale ? loaded.table : undefined);
};
