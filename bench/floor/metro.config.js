/**
 * Extends Expo's default Metro configuration so that this nested app finds its packages in the
 * node_modules folder two levels up.
 */
const { getDefaultConfig } = require('expo/metro-config');
const { join } = require('node:path');

const config = getDefaultConfig(__dirname);
const root = join(__dirname, '../..');
config.watchFolders = [join(root, 'node_modules')];
config.resolver.nodeModulesPaths = [join(root, 'node_modules')];

module.exports = config;
