const { withAppDelegate, withMainActivity } = require('expo/config-plugins');
const { name } = require('../src/manifest.json');

const rename = config => {
  config.modResults.contents = config.modResults.contents.replaceAll('"main"', `"${name}"`);
  return config;
};

/** The phone projects start the component that the app registers, not the toolkit's usual "main". */
module.exports = config => withAppDelegate(withMainActivity(config, rename), rename);
