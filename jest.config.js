const preset = require('jest-expo/web/jest-preset');

// The app is built with React Compiler, so its tests run compiled code too.
for (const transform of Object.values(preset.transform)) {
  if (transform[0] === 'babel-jest') transform[1].caller.supportsReactCompiler = true;
}

const compiled = [
  '(jest-)?react-native',
  '@react-native',
  'expo',
  '@expo',
  '@react-navigation',
  'standard-navigation',
  'nitro-core',
  '@pelloq',
].join('|');

module.exports = {
  ...preset,
  // Machines that build and test at the same time can be slow.
  testTimeout: 20_000,
  roots: ['<rootDir>/src', '<rootDir>/packages', '<rootDir>/sandbox'],
  setupFiles: [...(preset.setupFiles ?? []), '<rootDir>/scripts/jest-setup.js'],
  transformIgnorePatterns: [`/node_modules/(?!(.*/)?(${compiled}))`],
};
