import { useEffect, useState } from 'react';
import type { TranslationTable } from './translate';

/** The texts of a locale, or nothing before the first ones have come. After a change the older stay until then. */
export const useTextTable = (
  load: (locale: string) => Promise<TranslationTable>,
  locale: string,
): TranslationTable | undefined => {
  const [table, setTable] = useState<TranslationTable>();
  useEffect(() => {
    let isPresent = true;
    load(locale).then((loaded) => {
      if (isPresent) setTable(loaded);
    });
    return () => {
      isPresent = false;
    };
  }, [load, locale]);
  return table;
};
