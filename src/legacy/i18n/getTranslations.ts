import { companyData } from '@/services/configuration/companyData';
import type { TranslationTable } from '@/services/localization/translate';
import italian from './texts/it-IT.json';

const company = new Map<string, string>(Object.entries(companyData));

/** Texts name the company's data in the form `{company.vatNumber}`. */
const withCompanyData = (text: string): string =>
  // Few do, and all are read before the first screen.
  text.includes('{company.') ? text.replace(/\{company\.(\w+)\}/g, (place, name) => company.get(name) ?? place) : text;

/** The texts of the older screens by country. They were only ever written for Italy. */
export const getTranslations = (): Readonly<Record<string, TranslationTable>> => ({
  IT: Object.fromEntries(Object.entries(italian).map(([id, text]) => [id, withCompanyData(text)])),
});
