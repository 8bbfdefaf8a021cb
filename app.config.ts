import type { ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';
import { apiOrigins } from './src/services/configuration/origins.ts';

/** Since Android 11 an app sees only those others that it names here; for the rest it can't tell whether they are there. */
const withOpenableLinks: ConfigPlugin = (config) =>
  withAndroidManifest(config, (result) => {
    const intent = ['tel', 'mailto', 'whatsapp', 'market'].map((scheme) => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    result.modResults.manifest.queries.push({ intent });
    return result;
  });

const environment =
  (['development', 'staging'] as const).find((name) => name === process.env.EXPO_PUBLIC_ENVIRONMENT_NAME) ??
  'production';
const hosts = [...new Set(Object.values(apiOrigins).map((origins) => new URL(origins[environment]).host))];

/** Pages of the marketplace's site that open in the app. The rest stays in the browser, the login page above all. */
const pages = [
  '/authentication/autologin/',
  '/authentication/magic-link',
  '/authentication/reset-password',
  '/autologin',
  '/dashboard',
];

const whyLocation = 'Per trovare i professionisti vicino a te.';

const plugins: unknown[] = [
  ['expo-secure-store', { faceIDPermission: false }],
  'expo-localization',
  ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 96, backgroundColor: '#FFFFFF' }],
  'expo-web-browser',
  'expo-font',
  'expo-document-picker',
  [
    'expo-image-picker',
    {
      photosPermission: 'Per allegare foto ai tuoi messaggi e al tuo profilo.',
      cameraPermission: 'Per scattare le foto che vuoi allegare.',
      microphonePermission: 'Per registrare i video che vuoi allegare.',
    },
  ],
  [
    'expo-location',
    {
      locationWhenInUsePermission: whyLocation,
      // Never asked for, but the store refuses apps that could ask and give no reason.
      locationAlwaysAndWhenInUsePermission: whyLocation,
      locationAlwaysPermission: false,
      locationFullAccuracyPermission: false,
      motionUsagePermission: false,
    },
  ],
  // Android draws its maps with a key of the map service; iPhones need none. A wrong key leaves the map empty, a missing
  // one ends the app when it opens the map.
  ['react-native-maps', { androidGoogleMapsApiKey: process.env.GOOGLE_MAPS_API_KEY || 'none' }],
  // The provider's package for iPhones would otherwise ask for dynamic frameworks throughout the app.
  ['@stripe/stripe-react-native', { merchantIdentifier: [], enableGooglePay: false, disableSPM: true }],
  withOpenableLinks,
];

const config: ExpoConfig = {
  name: 'Tarvelino',
  slug: 'tarvelino',
  scheme: 'tarvelino',
  version: '3.30.0',
  orientation: 'portrait',
  icon: './assets/icon.png',
  platforms: ['android', 'ios', 'web'],
  android: {
    package: 'it.tarvelino.app',
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#0066FF' },
    // The site has to name the app in return: /.well-known/assetlinks.json, and apple-app-site-association for iPhones.
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: hosts.flatMap((host) => pages.map((pathPrefix) => ({ scheme: 'https', host, pathPrefix }))),
      },
    ],
  },
  ios: {
    bundleIdentifier: 'it.tarvelino.app',
    supportsTablet: true,
    userInterfaceStyle: 'light',
    associatedDomains: hosts.map((host) => `applinks:${host}`),
    infoPlist: {
      LSApplicationQueriesSchemes: ['tel', 'mailto', 'whatsapp', 'itms-apps'],
      UIBackgroundModes: ['remote-notification'],
    },
    // Without it no push message arrives. Signing for the store turns it into "production".
    entitlements: { 'aps-environment': 'development' },
  },
  web: { bundler: 'metro', output: 'single', lang: 'it', favicon: './assets/favicon.png' },
  plugins: plugins as ExpoConfig['plugins'],
  experiments: { reactCompiler: true },
};

export default config;
