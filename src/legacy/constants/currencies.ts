export const currencySymbols = { EUR: '€' } as const;
export const CURRENCIES = { EUR: { code: 'EUR', name: 'Euro', symbol: currencySymbols.EUR } } as const;
export const DEFAULT_CURRENCY = CURRENCIES.EUR;

/** How the currency of an amount is written. */
export const currencyFormats = { CODE: 'code', NAME: 'name', SYMBOL: 'symbol' } as const;
