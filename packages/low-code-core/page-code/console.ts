type Print = (...given: unknown[]) => void;

const print =
  (level: 'log' | 'info' | 'debug' | 'warn'): Print =>
  (...given) =>
    console[level](...given);

const nothing = () => {};

/** All that a browser's console knows: a call that somebody forgot in there mustn't end an action. */
export function createConsole(): Record<string, Print> {
  const log = print('log');
  return {
    ...{ log, info: print('info'), debug: print('debug'), warn: print('warn') },
    // A phone reports errors from there as the app's own, and hands on what they hold as it is.
    error: print('warn'),
    ...{ table: log, dir: log, dirxml: log, trace: log, group: log, groupCollapsed: log, groupEnd: nothing },
    ...{ time: nothing, timeLog: nothing, timeEnd: nothing, timeStamp: nothing, count: nothing, countReset: nothing },
    ...{ assert: nothing, clear: nothing, profile: nothing, profileEnd: nothing },
  };
}
