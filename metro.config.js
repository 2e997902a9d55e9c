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

// Copies exported values once instead of reading them through a getter on each use. Cuts a phone's start time by a
// sixth. An exported variable that is assigned later therefore stays undefined in other modules. Export a function that
// returns it.
process.env.EXPO_UNSTABLE_LIVE_BINDINGS = 'false';

const config = getDefaultConfig(__dirname);
// Metro caches modules with their inlined settings. Without the settings in the cache key, a build would contain those
// of another environment.
config.cacheVersion = process.env.EXPO_PUBLIC_SETTINGS + build.production;

// Runs each module when it is first used instead of all of them at startup.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Unused modules to leave out of the browser's initial bundle: axios sends requests by XMLHttpRequest here, and the app
// has no section lists.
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
