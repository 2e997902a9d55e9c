import type { AnyFunction } from './allowlist';
import { createPageGlobals, type PageGlobals } from './globals';
import { generateGuardedSource } from './source/generateGuardedSource';

/*
 * Runs page code: the JavaScript that a low-code page contains as strings. Page code is downloaded, so it runs in a
 * sandbox. Each string is wrapped to a program (`forms`) and compiled to code that passes every value to a guard
 * function (`source/generateGuardedSource.ts`). The compiled code is cached for all pages. It runs with the guard
 * functions (`guards.ts`) and global variables (`globals.ts`) of its own page.
 *
 * To make something new available to page code, add it to
 * - `globals.ts` if it is a built-in with a global name, such as `Date`;
 * - `libraries.ts` if it is a library that page code loads with `this.require`;
 * - `_initContext` in `runtime/PageCode.ts` if it is a function of the app that page code calls on `this`.
 *
 * `samples.ts` lists page code that must work and attacks that must fail. Start each change with a new sample. The
 * samples run in Node (`page-code.test.ts`), in a browser and in the phones' engine (both in `e2e/page-code.spec.ts`).
 */

export { grantPageCodeFullAccess } from './allowlist';
export { createPageGlobals, type PageGlobals } from './globals';

export type PageCodeFunction = (receiver: unknown, ...args: unknown[]) => unknown;
type Transform = (source: string) => string;

const result = 'result$';
const wrapAsExpression = (text: string) => `var ${result} = ${text}\n;return ${result}`;
const keepSource = (text: string) => text;

const forms = {
  /** An expression, optionally followed by more statements. */
  expression: { parameters: ['state', 'urlQuery', 'props'], wrap: wrapAsExpression },
  /** Function expression, such as an event handler in the schema. Its caller passes `this` and the arguments. */
  function: { parameters: [], wrap: wrapAsExpression },
  /** Statements of a function's body. They read the function's argument from `arguments`. */
  body: { parameters: [], wrap: keepSource },
  /** Statements that define the page's actions as members of `exports`. */
  actions: { parameters: ['exports'], wrap: keepSource },
  /** A function that renders a table cell. Its parameter `React` is a safe replacement that creates plain objects. */
  drawing: { parameters: ['React'], wrap: wrapAsExpression },
  literal: { parameters: [], wrap: (text: string) => wrapAsExpression(`(${text}\n)`) },
};

export type CodeForm = keyof typeof forms;

/** Compiles a string of page code. Throws if it isn't valid code of the given form. */
export type Compile = (form: CodeForm, text: string) => PageCodeFunction;

/**
 * Whether the JavaScript engine can compile strings to functions. Without this, low-code pages would open with missing
 * content.
 */
export function canCompileCode() {
  try {
    return new Function('return true')() === true;
  } catch {
    return false;
  }
}

/** Cached result of compiling page code: a factory that creates the function for any page, or the compilation error. */
type Compiled = { make: (...given: unknown[]) => AnyFunction; globals: string[] } | { failure: unknown };
type Cache = Record<CodeForm, Map<string, Compiled>>;

// Maximum number of cached strings per kind of code. All strings of a page are evaluated on every render, even plain
// text, so compilation errors are cached as well.
const maxCachedSources = 5000;
const caches = new WeakMap<Transform, Cache>();
const createCache = () => Object.fromEntries(Object.keys(forms).map(form => [form, new Map()])) as Cache;

/** Compiles page code, or takes it from the cache. Pass `page` to let several pieces of code share their globals. */
export function compilePageCode(
  form: CodeForm,
  text: string,
  page: PageGlobals = createPageGlobals(),
  transform: Transform = keepSource,
): PageCodeFunction {
  const cache = caches.get(transform) ?? createCache();
  caches.set(transform, cache);
  let compiled = cache[form].get(text);
  if (!compiled) {
    try {
      compiled = compile(form, transform(forms[form].wrap(text)), page);
    } catch (failure) {
      compiled = { failure };
    }
    if (cache[form].size >= maxCachedSources) cache[form].clear();
    cache[form].set(text, compiled);
  }
  if ('failure' in compiled) throw compiled.failure;

  const { make, globals } = compiled;
  return (receiver, ...args) =>
    page.run(() => {
      // Creates a new function for each run, so that undeclared variables to which the code assigns don't persist.
      const run = make(page.guards, ...globals.map(page.get));
      // Skips wrapping for speed: expressions run on every render, and their arguments only contain the page's own
      // data.
      if (form === 'expression') return run.apply(receiver, args);
      const given = args.map(page.guards.wrapWithMembers);
      return form === 'function'
        ? Reflect.apply(run.apply(receiver) as AnyFunction, receiver, given)
        : run.apply(receiver, given);
    });
}

function compile(form: CodeForm, source: string, page: PageGlobals): Compiled {
  const { code, names, globals } = generateGuardedSource(source, forms[form].parameters, page.has);
  return { make: new Function(...names, code) as (...given: unknown[]) => AnyFunction, globals };
}
