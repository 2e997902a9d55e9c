const browser = require('jest-expo/web/jest-preset');
const phone = require(`jest-expo/${process.env.PHONE ?? 'android'}/jest-preset`);
require('./scripts/clock');

// On the phone's side requests are sent by Node itself.
process.env.EXPO_PUBLIC_USE_RN_FETCH = '1';

// The app is built with React Compiler, so its tests run compiled code too.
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

// An option of the whole run, which a project may not have.
for (const preset of [browser, phone]) delete preset.watchPlugins;

const endEndlessTests = '<rootDir>/scripts/end-endless-tests.js';

const shared = {
  transformIgnorePatterns: [`/node_modules/(?!(.*/)?(${compiled}))`],
};

module.exports = {
  // Machines that build and test at the same time can be slow.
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
