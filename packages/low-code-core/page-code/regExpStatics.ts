import type { AnyFunction } from './allowlist';

const groups = ['$1', '$2', '$3', '$4', '$5', '$6', '$7', '$8', '$9'] as const;

/**
 * Isolates `RegExp.$1` to `RegExp.$9`, which older pages use. The engine stores the last match of the whole app there,
 * so page code could read data of the app.
 */
export function createRegExpStatics() {
  let last: string[] = [];
  let isUninterrupted = true;
  const recordMatch = (match: AnyFunction): AnyFunction =>
    function (this: unknown, ...args) {
      // Matches an empty string to clear `RegExp.$1` to `RegExp.$9`, which may contain a match of the app.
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
    /**
     * Called when page code runs during a match, such as a callback of `replace`. That code may have matched something
     * else, so the current match isn't recorded.
     */
    invalidateMatch() {
      isUninterrupted = false;
    },
    /** Built-ins that match regular expressions, each with the replacement that records the page's last match. */
    matchFunctions: [exec, test, match, replace, search].map(run => [run, recordMatch(run as AnyFunction)] as const),
    /** Static properties of `RegExp` for page code: `$1` to `$9` return the page's last match, all others undefined. */
    lastMatch: Object.fromEntries(names.map(name => [name, { get: () => last[groups.indexOf(name as '$1')] }])),
  };
}
