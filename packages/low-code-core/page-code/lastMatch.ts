import type { Call } from './known';

const groups = ['$1', '$2', '$3', '$4', '$5', '$6', '$7', '$8', '$9'] as const;

/** Old helpers read the last match from `RegExp`, where the engine keeps that of the whole app. */
export function createMatches() {
  let last: string[] = [];
  let isUninterrupted = true;
  const recordMatch = (match: Call): Call =>
    function (this: unknown, ...args) {
      // Forgets what the app has matched.
      /^/.test('');
      isUninterrupted = true;
      const result = Reflect.apply(match, this, args);
      const found = groups.map(group => RegExp[group]);
      if (isUninterrupted && found.some(Boolean)) last = found;
      return result;
    };
  const { exec, test } = RegExp.prototype;
  const { match, replace, search } = String.prototype;
  const names = Object.getOwnPropertyNames(RegExp).filter(name => Object.getOwnPropertyDescriptor(RegExp, name)?.get);
  return {
    /** Code that runs while something is matched, such as the function of a `replace`, may have the app match something. */
    invalidateMatch() {
      isUninterrupted = false;
    },
    /** What runs in the place of the functions that match. */
    matchFunctions: [exec, test, match, replace, search].map(run => [run, recordMatch(run as Call)] as const),
    /** Hides all that the engine tells of the last match, but for the groups of the page's own. */
    lastMatch: Object.fromEntries(names.map(name => [name, { get: () => last[groups.indexOf(name as '$1')] }])),
  };
}
