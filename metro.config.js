/**
 * Sets up Metro for the app, with its caches inside the checkout and with some files kept out of
 * its reach.
 */
const { mkdirSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { FileStore } = require('@expo/metro/metro-cache');

const config = getDefaultConfig(__dirname);

// Nothing is cached outside the checkout.
const cache = path.join(__dirname, 'node_modules', '.cache', 'metro');
mkdirSync(cache, { recursive: true });
config.cacheStores = [new FileStore({ root: cache })];
config.fileMapCacheDirectory = cache;

// Tests, fakes and the sandbox never reach a bundle.
const besides = ['sandbox', 'journeys', 'dist', 'build'].map((folder) => path.join(__dirname, folder));
// Folder paths are escaped, so that a dot in them matches only a dot. The closing slash keeps
// "dist" from also blocking "distribution".
config.resolver.blockList = [
  /\.test\.tsx?$/,
  /\/device\/[^/]+\/fake\.tsx?$/,
  ...besides.map((folder) => new RegExp(`^${folder.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}/`)),
];

module.exports = config;
