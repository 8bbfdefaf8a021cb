import { useEffect, useState } from 'react';
import type { TranslationTable } from '@/services/localization/translate';

/** A part of the app that arrives later and holds a table as its default member. */
export type FetchTable = (locale: string) => Promise<{ default: TranslationTable }>;

/** The table of the locale, nothing while it loads. A table given at first serves the locale given at first. */
export const useKitTable = (
  fetchTable: FetchTable,
  locale: string,
  initialTable?: TranslationTable,
): TranslationTable | undefined => {
  const [first] = useState({ locale, table: initialTable });
  const [loaded, setLoaded] = useState<{ locale: string; table: TranslationTable }>();
  const given = locale === first.locale ? first.table : undefined;
  useEffect(() => {
    if (given) return;
    let wanted = true;
    fetchTable(locale).then((part) => {
      if (wanted) setLoaded({ locale, table: part.default });
    });
    return () => {
      wanted = false;
    };
  }, [fetchTable, locale, given]);
  return given ?? (loaded?.locale === locale ? loaded.table : undefined);
};

/** The table of the locale given at first, whatever locale comes later. */
export const useInitialKitTable = (
  fetchTable: FetchTable,
  locale: string,
  initialTable?: TranslationTable,
): TranslationTable | undefined => {
  const [firstLocale] = useState(locale);
  return useKitTable(fetchTable, firstLocale, initialTable);
};
