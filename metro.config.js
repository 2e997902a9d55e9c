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

const config = getDefaultConfig(__dirname);
// Metro caches inlined settings: without them in the key, one environment's build comes out with another's.
config.cacheVersion = process.env.EXPO_PUBLIC_SETTINGS + build.production;

// Modules run when they are first used, not all at the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// In a browser axios sends by XMLHttpRequest alone: what it would do without one stays out of the start file.
config.resolver.resolveRequest = (context, name, platform) => {
  const isUnused = platform === 'web' && name === './fetch.js' && /axios.lib.adapters/.test(context.originModulePath);
  return isUnused ? { type: 'empty' } : context.resolveRequest(context, name, platform);
};

module.exports = config;
