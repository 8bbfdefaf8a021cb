/**
 * Bundles the bare page with Expo's default settings, the root's node_modules and the app's own
 * cache stores.
 */
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
const root = path.join(__dirname, '..', '..');
config.watchFolders = [path.join(root, 'node_modules')];
config.cacheStores = require(path.join(root, 'metro.config.js')).cacheStores;

module.exports = config;
