import { createContext, use } from 'react';
import type { Language } from '@/services/localization/countries';
import de from './texts/de-DE.json';
import es from './texts/es-ES.json';
import fr from './texts/fr-FR.json';
import it from './texts/it-IT.json';

/** What screen readers say of controls that show no text. */
const tables = { de, es, fr, it };

export type SpokenText = keyof typeof it;

/** Italian without a provider: what shows no text is drawn outside of the kits' providers too. */
const SpokenLanguageContext = createContext<Language>('it');

export const SpokenLanguageProvider = SpokenLanguageContext.Provider;

export const useSpokenLanguage = (): Language => use(SpokenLanguageContext);

export const useSpokenTexts = (): Readonly<Record<SpokenText, string>> => tables[useSpokenLanguage()];
