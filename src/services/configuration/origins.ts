/*
 * Two tables hold an origin for each country and environment, one for the API and one for stored
 * files. The configuration's getters read them where the build's settings name no server.
 */
import type { Environment } from '@/device/build/types';
import type { Country } from '../localization/countries';

type Origins = Readonly<Record<Country, Readonly<Record<Environment, string>>>>;

// Configuration: the hosts that answer for each country. Builds for other servers replace them by their settings.

const api = (domain: string) => ({
  development: 'https://www.dev.tarvelino.it',
  staging: `https://www.staging.${domain}`,
  production: `https://www.${domain}`,
});

/**
 * The domain doesn't reach development, where all countries share one host.
 */
const assets = (domain: string) => ({
  development: 'https://assets.dev.tarvelino.it',
  staging: `https://assets.staging.${domain}`,
  production: `https://assets.${domain}`,
});

/**
 * No entry may end in a slash, since the getters return these values unchanged.
 */
export const apiOrigins: Origins = {
  AT: api('tarvelino.at'),
  CH: api('tarvelino.ch'),
  DE: api('tarvelino.de'),
  ES: api('tarvelino.es'),
  FR: api('tarvelino.fr'),
  IT: api('tarvelino.it'),
};

export const assetsOrigins: Origins = {
  AT: assets('tarvelino.at'),
  CH: assets('tarvelino.ch'),
  DE: assets('tarvelino.de'),
  ES: assets('tarvelino.es'),
  FR: assets('tarvelino.fr'),
  IT: assets('tarvelino.it'),
};
