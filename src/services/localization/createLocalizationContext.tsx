/*
 * Makes a matched pair of provider and reader hook around one new React context. The provider
 * keeps only the country in its state and derives currency, language and locale from a fixed table
 * when that country changes. The reader hands out the whole state, including the operation that
 * changes the country.
 */
import { type Context, createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import type { Country, Language } from './countries';

type Currency = { name: string; symbol: string };

export type LocalizationState = {
  /** Changes the country of this context alone. */
  changeCountry: (country: Country) => void;
  country: Country;
  currency: Currency;
  language: Language;
  /**
   * The type alone would admit "it-DE"; the provider only builds pairs that the settings hold,
   * such as "de-CH".
   */
  locale: `${Language}-${Country}`;
};

const euro: Currency = { name: 'EUR', symbol: '€' };

const settings: Readonly<Record<Country, { currency: Currency; language: Language }>> = {
  AT: { currency: euro, language: 'de' },
  CH: { currency: { name: 'Swiss franc', symbol: 'CHF' }, language: 'de' },
  DE: { currency: euro, language: 'de' },
  ES: { currency: euro, language: 'es' },
  FR: { currency: euro, language: 'fr' },
  IT: { currency: euro, language: 'it' },
};

const provider = (Localization: Context<LocalizationState | null>) =>
  function LocalizationProvider({ children, initialCountry }: { children?: ReactNode; initialCountry: Country }) {
    // The prop counts at the first mount only: another initialCountry on a later render changes
    // nothing.
    const [country, changeCountry] = useState(initialCountry);
    // Readers rely on the state's identity.
    const state = useMemo<LocalizationState>(() => {
      const { currency, language } = settings[country];
      return { changeCountry, country, currency, language, locale: `${language}-${country}` };
    }, [country]);
    return <Localization value={state}>{children}</Localization>;
  };

const reader = (Localization: Context<LocalizationState | null>) =>
  function useLocalization(): LocalizationState {
    const state = useContext(Localization);
    if (state) return state;
    throw new Error(
      'The usage of "useLocalization" is bound to LocalizationProvider. Are you sure you\'ve mounted it?',
    );
  };

/** Each package has a context of its own: a provider serves only the reader that was made with it. */
export const createLocalizationContext = ({ name }: { name: string }) => {
  // Null stands for "no provider above", which the reader turns into an error.
  const Localization = createContext<LocalizationState | null>(null);
  Localization.displayName = `${name}.LocalizationContext`;
  return { LocalizationProvider: provider(Localization), useLocalization: reader(Localization) };
};
