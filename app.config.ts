import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Tarvelino',
  slug: 'tarvelino',
  scheme: 'tarvelino',
  version: '3.30.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  android: { package: 'it.tarvelino.app' },
  ios: { bundleIdentifier: 'it.tarvelino.app', supportsTablet: true },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-secure-store', 'expo-localization', 'expo-splash-screen', 'expo-web-browser', 'expo-font'],
  experiments: { reactCompiler: true },
};

export default config;
