/**
 * Collects the dependencies of the folders under `packages` and fails on native ones that the
 * app's own package.json doesn't list.
 */
declare const __dirname: string;

test("what the packages use of a phone is in its build, which looks no further than the app's own list", () => {
  const { existsSync, readdirSync } = require('node:fs');
  const { dependencies } = require('../package.json');
  const packages: string[] = readdirSync(`${__dirname}/../packages`);
  const used = packages.flatMap(name => Object.keys(require(`../packages/${name}/package.json`).dependencies ?? {}));
  // A dependency counts as native when its installed folder holds an `android` directory; one that
  // isn't installed there passes unnoticed.
  const isNative = (name: string) => existsSync(`${__dirname}/../node_modules/${name}/android`);
  expect(used.filter(name => isNative(name) && !(name in dependencies))).toEqual([]);
});
