import type { TranslationTable } from '@/services/localization/translate';
import { companyData } from './companyData';
import italian from './texts/it-IT.json';

const withCompanyData = (text: string): string =>
  text.replace(/\{company\.(\w+)\}/g, (place, name) => companyData[name] ?? place);

/** The texts of the older screens by country. They were only ever written for Italy. */
export const getTranslations = (): Readonly<Record<string, TranslationTable>> => ({
  IT: Object.fromEntries(Object.entries(italian).map(([id, text]) => [id, withCompanyData(text)])),
});
