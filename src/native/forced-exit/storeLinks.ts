/*
 * Gives each country its pair of store addresses. Germany, Spain and France lead straight to the
 * store of the running platform; the other countries get the campaign links.
 */
import { weAreInAndroid } from '@/legacy/environment/environment';
import type { Country } from '@/services/localization/countries';

type StoreLinks = { consumer: string; pro: string };

// Configuration: where the two apps that replace this one are found.

const ids = { consumer: 'it.tarvelino.clienti', pro: 'it.tarvelino.pro' };

const playStore = (id: string, language: string, country: string) =>
  `https://play.google.com/store/apps/details?id=${id}&hl=${language}&gl=${country}`;

const appStore = (storefront: string, id: string) => `https://apps.apple.com/${storefront}/app/id${id}`;

/**
 * Android uses language and country, other platforms only the storefront. For FR that means
 * hl=fr_FR and gl=FR, or the storefront fr.
 */
const storeLinks = (language: string, country: string, storefront: string): StoreLinks =>
  weAreInAndroid
    ? { consumer: playStore(ids.consumer, language, country), pro: playStore(ids.pro, language, country) }
    : { consumer: appStore(storefront, '6400000002'), pro: appStore(storefront, '6400000001') };

/** Forward to the store of whichever phone follows them. */
const campaignLinks: StoreLinks = {
  consumer: 'https://app.tarvelino.it/clienti?campaign=nuova-app',
  pro: 'https://app.tarvelino.it/pro?campaign=nuova-app',
};

/**
 * Built once when the module loads, so the platform must be known by then.
 */
const others: Partial<Record<Country, StoreLinks>> = {
  DE: storeLinks('de_DE', 'DE', 'ch'),
  ES: storeLinks('es_ES', 'ES', 'es'),
  FR: storeLinks('fr_FR', 'FR', 'fr'),
};

/**
 * IT has no entry, so it falls through to the campaign links.
 */
export const getStoreLinks = (country: Country): StoreLinks => others[country] ?? campaignLinks;
