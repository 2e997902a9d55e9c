const { getDefaultConfig } = require('expo/metro-config');
const { readBuildSettings } = require('./scripts/settings');

let build;
try {
  build = readBuildSettings();
} catch (error) {
  console.error(error.message);
  process.exit(1);
}

process.env.EXPO_PUBLIC_PRODUCTION = String(build.production);
process.env.EXPO_PUBLIC_SETTINGS = JSON.stringify(build.settings);

// Exports are copied when their module ends, and not read by a getter at each use: that is a sixth of a phone's start.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

const config = getDefaultConfig(__dirname);
// Metro caches inlined settings: without them in the key, one environment's build comes out with another's.
config.cacheVersion = process.env.EXPO_PUBLIC_SETTINGS + build.production;

// Modules run when they are first used, not all at the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// What nothing here uses stays out of a browser's start file: axios sends by XMLHttpRequest, and no list has sections.
const unused = {
  './fetch.js': /axios.lib.adapters/,
  './helpers/HttpStatusCode.js': /axios.lib/,
  './components/AnimatedSectionList': /react-native-web/,
};
config.resolver.resolveRequest = (context, name, platform) => {
  const isUnused = platform === 'web' && unused[name]?.test(context.originModulePath);
  return isUnused ? { type: 'empty' } : context.resolveRequest(context, name, platform);
};

module.exports = config;
