/*
 * Holds the remote configuration as an Immutable map that starts empty. CONFIG_GOT replaces it as
 * a whole, while the two country actions write only the country inside i18n. In development a
 * received configuration first gets the country already in the state, and the language that goes
 * with it.
 */
import { Map as ImmutableMap, type List, type MapOf } from 'immutable';
import { COUNTRY_CHANGED } from '@/services/localization/changeCountry';
import type { Country } from '@/services/localization/countries';
import { LANGUAGES } from '../../constants/countries';
import { weAreInDevelopment } from '../../environment/environment';
import { createReducer } from '../createReducer';
import { keepEqual } from '../entities/records';

export const CONFIG_GOT = 'CONFIG_GOT';
export const COUNTRY_SET = 'COUNTRY_SET';

export type Showcase = MapOf<{
  items: List<MapOf<{ image: string; label: string; tagUuid: string }>>;
  subtitle: string | null;
  title: string | null;
}>;

/** The remote configuration. Before it arrives, at most the country is known. */
export type Config = MapOf<{
  app?: MapOf<{ androidAppStoreURL: string; iosAppStoreURL: string; minSupportedVersion: string }>;
  clientId?: string;
  contact?: MapOf<{
    emails: MapOf<{ help: string; sales: string; support: string }>;
    phones: MapOf<{ landlineVerification: string }>;
  }>;
  customer?: MapOf<{ primaryShowcase: Showcase; secondaryShowcase: Showcase }>;
  i18n?: MapOf<{
    country?: Country;
    currency?: MapOf<{ code: string; name: string; symbol: string }>;
    language?: MapOf<{ current?: string; fallback?: string }>;
  }>;
  merchant?: MapOf<{ defaultActivityType: 'PERSONAL' | 'PRIVATE' }>;
  staticPages?: ImmutableMap<string, string>;
}>;

/**
 * Typed by plain strings so that a country can index it, whatever the narrower type of the
 * constant.
 */
const languages: Readonly<Record<string, string>> = LANGUAGES;

/**
 * setIn creates a missing i18n map, so this also works on the empty configuration.
 */
const setCountry = (config: Config, country: Country | undefined): Config => config.setIn(['i18n', 'country'], country);

/** In development the country is the one chosen in the app, whichever the server's answer names. */
const keepCountry = (config: Config, received: Config): Config => {
  // Before any country is known this is undefined, and the received country and current language
  // are then both overwritten with undefined.
  const country = config.get('i18n')?.get('country');
  return setCountry(received, country).setIn(['i18n', 'language', 'current'], country && languages[country]);
};

export const configReducer = createReducer(ImmutableMap() as Config, {
  [CONFIG_GOT]: (config, received: Config) =>
    keepEqual(config, weAreInDevelopment ? keepCountry(config, received) : received),
  // This payload wraps the country in an object; that of COUNTRY_CHANGED is the country itself, so
  // setCountry can serve as its handler.
  [COUNTRY_SET]: (config, { country }: { country: Country }) => setCountry(config, country),
  [COUNTRY_CHANGED]: setCountry,
});
