/*
 * Loads the configuration module anew for each set of build values, because that module reads the
 * build once, while it is evaluated. The tests then ask its getters about all countries and count
 * the distinct origins, or expect the loading itself to throw.
 */
import { build } from '@/device/build';
import type { BuildSettings } from '@/device/build/types';
import { countries } from '../localization/countries';

type Configuration = typeof import('./configuration');

/** The configuration of an app that was built with these values. */
const builtWith = (values: Partial<typeof build>, settings: Partial<BuildSettings> = {}) => {
  let configuration: Configuration | undefined;
  jest.isolateModules(() => {
    // Unlike jest.mock, doMock isn't hoisted, so its factory can use this call's arguments. It has
    // to run before the require below.
    jest.doMock('@/device/build', () => ({
      build: { ...build, ...values, settings: { ...build.settings, ...settings } },
    }));
    configuration = require('./configuration');
  });
  if (!configuration) throw new Error('Nothing was loaded.');
  return configuration;
};

/**
 * The set folds equal origins together: development has one host for all countries, hence 1
 * instead of 6.
 */
const originsOf = (getOrigin: Configuration['getApiBaseUrl']) => new Set(countries.map(getOrigin));

test.each([
  ['production', 6, 'tarvelino-frontend-ch'],
  ['staging', 6, 'tarvelino-frontend'],
  ['development', 1, 'tarvelino-frontend'],
])('%s has %i origins', (environmentName, count, client) => {
  const { environment, getApiBaseUrl, getAssetsBaseUrl, getAuthClient } = builtWith({ environmentName });
  expect(Object.entries(environment).filter(([, isOn]) => isOn)).toEqual([[environmentName, true]]);
  expect(originsOf(getApiBaseUrl).size).toBe(count);
  expect(originsOf(getAssetsBaseUrl).size).toBe(count);
  expect(getAuthClient('CH')).toBe(client);
});

test('settings replace the origins, each its own', () => {
  const production = { environmentName: 'production' };
  const api = builtWith(production, { API_BASE_URL: 'http://localhost:4000/' });
  expect([...originsOf(api.getApiBaseUrl)]).toEqual(['http://localhost:4000']);
  expect(originsOf(api.getAssetsBaseUrl).size).toBe(6);
  const assets = builtWith(production, { ASSETS_BASE_URL: 'files.example' });
  expect([...originsOf(assets.getAssetsBaseUrl)]).toEqual(['https://files.example']);
  expect(originsOf(assets.getApiBaseUrl).size).toBe(6);
});

// The complaints follow the module's order. The name "test" passes the placeholder check and is
// validated last, so together with "%API%" the address is what gets reported.
test.each([
  [{ environmentName: '%ENVIRONMENT%', appName: '%NAME%' }, {}, 'Environment not interpolated.'],
  [{ environmentName: 'test' }, {}, 'Environment not valid.'],
  [{ environmentName: 'test' }, { API_BASE_URL: '%API%' }, 'Api base URL has not been interpolated correctly.'],
  [{ appName: '%NAME%' }, {}, 'App name has not been interpolated correctly.'],
  [{ appVersion: '%VERSION%' }, {}, 'App version has not been interpolated correctly.'],
])('an app built with %j and %j does not start', (values, settings, message) => {
  expect(() => builtWith(values, settings)).toThrow(message);
});
