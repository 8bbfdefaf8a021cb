import { build } from '@/device/build';
import type { Environment } from '@/device/build/types';
import { platform } from '@/device/platform';
import type { Country } from '../localization/countries';
import { apiOrigins, assetsOrigins } from './origins';
import { toOrigin } from './toOrigin';

/** What the build filled in. A value that it left out still begins with "%": such an app must not start. */
const filledIn = (value: string, complaint: string): string => {
  if (value.startsWith('%')) throw new Error(complaint);
  return value;
};

const isEnvironment = (name: string): name is Environment =>
  name === 'development' || name === 'staging' || name === 'production';

const validEnvironment = (name: string): Environment => {
  if (!isEnvironment(name)) throw new Error('Environment not valid.');
  return name;
};

const builtEnvironmentName = filledIn(build.environmentName, 'Environment not interpolated.');
const apiBaseUrl = filledIn(build.settings.API_BASE_URL, 'Api base URL has not been interpolated correctly.');
const assetsBaseUrl = build.settings.ASSETS_BASE_URL;

/** The platform that the app runs on. Fixed at start. */
export const app = {
  android: platform.os === 'android',
  ios: platform.os === 'ios',
  web: platform.os === 'web',
};

export const appName = filledIn(build.appName, 'App name has not been interpolated correctly.');
export const appVersion = filledIn(build.appVersion, 'App version has not been interpolated correctly.');

export const environmentName = validEnvironment(builtEnvironmentName);

export const environment = {
  development: environmentName === 'development',
  production: environmentName === 'production',
  staging: environmentName === 'staging',
};

export const side = { client: platform.hasWindow, server: !platform.hasWindow };

/** The API's origin, without a trailing slash. */
export const getApiBaseUrl = (country: Country): string =>
  apiBaseUrl ? toOrigin(apiBaseUrl) : apiOrigins[country][environmentName];

/** Where stored pictures and documents are served, without a trailing slash. */
export const getAssetsBaseUrl = (country: Country): string =>
  assetsBaseUrl ? toOrigin(assetsBaseUrl) : assetsOrigins[country][environmentName];

/** The public id under which the app asks the country's authorization server for access. */
export const getAuthClient = (country: Country): string =>
  environment.production ? `tarvelino-frontend-${country.toLowerCase()}` : 'tarvelino-frontend';
