type Print = (...given: unknown[]) => void;

const print =
  (level: 'log' | 'info' | 'debug' | 'warn'): Print =>
  (...given) =>
    console[level](...given);

const nothing = () => {};

/**
 * Creates the `console` of page code. It has all methods of a browser's console, so that a leftover debugging call
 * doesn't throw an error.
 */
export function createPageConsole(): Record<string, Print> {
  const log = print('log');
  return {
    ...{ log, info: print('info'), debug: print('debug'), warn: print('warn') },
    // Prints errors as warnings, since phones report `console.error` as an error of the app, including all objects
    // passed to it.
    error: print('warn'),
    ...{ table: log, dir: log, dirxml: log, trace: log, group: log, groupCollapsed: log, groupEnd: nothing },
    ...{ time: nothing, timeLog: nothing, timeEnd: nothing, timeStamp: nothing, count: nothing, countReset: nothing },
    ...{ assert: nothing, clear: nothing, profile: nothing, profileEnd: nothing },
  };
}
