const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const folder = join(__dirname, '..', 'settings');
const files = { qa: 'sandbox.json', stg: 'stg.json', production: 'production.json' };

/**
 * Returns the values that are inlined into the build: the production flag and the settings of each available
 * environment.
 */
exports.readBuildSettings = (production = process.env.PRODUCTION !== 'no') => {
  const wanted = production ? ['production'] : ['qa', 'stg', 'production'];
  const settings = {};
  for (const environment of wanted) {
    const file = join(folder, files[environment]);
    if (existsSync(file)) settings[environment] = JSON.parse(readFileSync(file, 'utf8'));
  }
  const needed = production ? 'production' : 'qa';
  if (!settings[needed]) {
    throw new Error(
      `settings/${files[needed]} is missing: copy settings/example.json and fill it in, or build with PRODUCTION=no.`,
    );
  }
  return { production, settings };
};
