import type { Call } from './known';

const groups = ['$1', '$2', '$3', '$4', '$5', '$6', '$7', '$8', '$9'] as const;

/**
 * Isolates the last match of a page's regular expressions. Older page code reads it from `RegExp.$1` to `RegExp.$9`,
 * where the engine keeps the last match of the whole app.
 */
export function createMatches() {
  let last: string[] = [];
  let isUninterrupted = true;
  const recordMatch = (match: Call): Call =>
    function (this: unknown, ...args) {
      // Clears the app's last match.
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
    /** Called when other code runs during a match, such as a callback of `replace`. It may cause another match. */
    invalidateMatch() {
      isUninterrupted = false;
    },
    /** Replacements for the built-ins that match regular expressions. */
    matchFunctions: [exec, test, match, replace, search].map(run => [run, recordMatch(run as Call)] as const),
    /** Static properties of `RegExp` for page code: `$1` to `$9` return the page's last match, all others undefined. */
    lastMatch: Object.fromEntries(names.map(name => [name, { get: () => last[groups.indexOf(name as '$1')] }])),
  };
}
