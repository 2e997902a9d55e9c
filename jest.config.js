const browser = require('jest-expo/web/jest-preset');
const phone = require(`jest-expo/${process.env.PHONE ?? 'android'}/jest-preset`);
require('./scripts/clock');

// Makes the phone tests send requests with Node's own fetch instead of Expo's.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

// Compiles the tested code with React Compiler, as the app's own build does.
for (const transform of [browser, phone].flatMap(preset => Object.values(preset.transform))) {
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
  'yoga-layout',
  '@pelloq',
].join('|');

// Jest rejects this option inside a project; it is only valid at the top level.
for (const preset of [browser, phone]) delete preset.watchPlugins;

const endEndlessTests = '<rootDir>/scripts/end-endless-tests.js';

const shared = {
  transformIgnorePatterns: [`/node_modules/(?!(.*/)?(${compiled}))`],
};

module.exports = {
  // Tests can be slow on a machine that runs a build at the same time.
  testTimeout: 20_000,
  projects: [
    {
      ...browser,
      ...shared,
      roots: ['<rootDir>/src', '<rootDir>/packages', '<rootDir>/sandbox'],
      setupFiles: [...(browser.setupFiles ?? []), '<rootDir>/scripts/jest-setup.js'],
      setupFilesAfterEnv: [endEndlessTests],
    },
    {
      ...phone,
      ...shared,
      roots: ['<rootDir>/phone-tests'],
      setupFilesAfterEnv: ['<rootDir>/phone-tests/setup.js', endEndlessTests],
    },
  ],
};
