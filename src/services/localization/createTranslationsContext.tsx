import { type Context, createContext, useCallback, useContext } from 'react';
import { type Message, type TranslationTable, translate } from './translate';

type TableContext = Context<TranslationTable | null>;

const useTable = (Table: TableContext, reader: string): TranslationTable => {
  const table = useContext(Table);
  if (table) return table;
  throw new Error(`The usage of "${reader}" is bound to TranslationsProvider. Are you sure you've mounted it?`);
};

const translationReader = (Table: TableContext) =>
  function useTranslation(message: Message): string {
    return translate(useTable(Table, 'useTranslation'), message);
  };

/** The same function as long as the table is the same. */
const translateReader = (Table: TableContext) =>
  function useTranslate() {
    const table = useTable(Table, 'useTranslate');
    return useCallback((message: Message): string => translate(table, message), [table]);
  };

/** Each package has a context of its own, whose provider takes the table of its texts. */
export const createTranslationsContext = ({ name }: { name: string }) => {
  const Table: TableContext = createContext<TranslationTable | null>(null);
  Table.displayName = `${name}.TranslationsContext`;
  const useTranslation = translationReader(Table);
  return {
    /** Draws the text alone, so it stands inside a text element. */
    Translation: useTranslation,
    TranslationsProvider: Table.Provider,
    useTranslate: translateReader(Table),
    useTranslation,
  };
};
