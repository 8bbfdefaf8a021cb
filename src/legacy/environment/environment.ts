import { build, type Environment } from '@/device/build';
import { platform } from '@/device/platform';
import { appVersion, environmentName } from '@/services/configuration/configuration';

/** Fixed when the app is built; the operating system's version alone is the device's. */

export const APPLICATION_PLATFORM = build.target;
export const weAreInAndroid = APPLICATION_PLATFORM === 'android';
export const weAreInIOS = APPLICATION_PLATFORM === 'ios';
export const weAreInWeb = APPLICATION_PLATFORM === 'web';

export const packageManifest = { version: appVersion };
export const APPLICATION_VERSION = `v${packageManifest.version}`;
export const APPLICATION_PLATFORM_VERSION = platform.osVersion;

/** How the app was built. */
export const ENVIRONMENT: Environment = environmentName;
export const weAreInDevelopment = ENVIRONMENT === 'development';
export const weAreInStaging = ENVIRONMENT === 'staging';
export const weAreInProduction = ENVIRONMENT === 'production';

const serverEnvironments: Readonly<Record<string, Environment>> = {
  development: 'development',
  staging: 'staging',
  production: 'production',
};

const validServerEnvironment = (name: string): Environment => {
  const environment = serverEnvironments[name];
  if (!environment) throw new Error('Server environment not valid.');
  return environment;
};

/** Whose servers the app talks to: the key of every table with a value for each environment. */
export const SERVER_ENVIRONMENT = validServerEnvironment(build.serverEnvironmentName);

/** All builds are installed under one id. */
export const bundleIds: Readonly<Record<Environment, string>> = {
  development: 'it.tarvelino.app',
  staging: 'it.tarvelino.app',
  production: 'it.tarvelino.app',
};
export const BUNDLE_ID = bundleIds[ENVIRONMENT];
