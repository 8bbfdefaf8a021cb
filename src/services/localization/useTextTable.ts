import { useEffect, useState } from 'react';
import type { TranslationTable } from './translate';

/** The texts of a locale, nothing while they load. A table given at first serves the locale given at first. */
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
      if (isPresent) setLoaded({ locale, table });
    });
    return () => {
      isPresent = false;
    };
  }, [given, load, locale]);
  return given ?? (loaded?.locale === locale ? loaded.table : undefined);
};
