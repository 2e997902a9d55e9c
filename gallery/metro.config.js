const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const root = join(__dirname, '..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [join(root, 'packages'), join(root, 'node_modules')];
config.resolver.nodeModulesPaths = [join(root, 'node_modules')];
// Lazily loaded files of a package are requested by their path from the project's root, not from this folder.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name.replace(/^\.\/packages\//, '../packages/'), platform);

module.exports = config;
