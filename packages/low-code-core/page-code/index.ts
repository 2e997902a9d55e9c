import { createGlobals, type PageGlobals } from './globals';
import type { Call } from './known';
import { guardSource } from './source/guardSource';

/*
 * The code of a page is texts. Each is made a program (`forms`), written anew so that all it comes upon passes the page's
 * guards (`source/guardSource.ts`), compiled once for all pages, and called with the guards (`guards.ts`) and built-ins
 * (`globals.ts`) of its own page.
 *
 * What pages may use more goes
 * - into `globals.ts` when their code finds it by its name, as it does `Date`;
 * - into `libraries.ts` when they ask `this.require` for it;
 * - into `_initContext` of `runtime/PageCode.ts` when it is a function of the app that they find in `this`.
 *
 * `samples.ts` has a table of what must work and one of what mustn't: a change begins with a line there, and holds once
 * `page-code.test.ts` runs it in Node, and `e2e/page-code.spec.ts` in a browser and on a phone's engine.
 */

export { createGlobals, type PageGlobals } from './globals';
export { forPage } from './known';

export type Run = (receiver: unknown, ...args: unknown[]) => unknown;
type Transform = (source: string) => string;

const result = 'result$';
const wrapAsExpression = (text: string) => `var ${result} = ${text}\n;return ${result}`;
const keepSource = (text: string) => text;

const forms = {
  /** A value, perhaps followed by further statements. */
  expression: { parameters: ['state', 'urlQuery', 'props'], wrap: wrapAsExpression },
  /** A function, which is called with the receiver and the arguments. */
  function: { parameters: [], wrap: wrapAsExpression },
  /** Statements that find their argument in `arguments`. */
  body: { parameters: [], wrap: keepSource },
  /** Statements that add the page's actions to `exports`. */
  actions: { parameters: ['exports'], wrap: keepSource },
  /** A function that draws with an element factory of its own. */
  drawing: { parameters: ['React'], wrap: wrapAsExpression },
  literal: { parameters: [], wrap: (text: string) => wrapAsExpression(`(${text}\n)`) },
};

export type CodeForm = keyof typeof forms;

/** Makes page code ready to run; throws when the text is no code of that form. */
export type Compile = (form: CodeForm, text: string) => Run;

/** Whether the engine lets an app compile code at all; a page that can't run its code would show holes. */
export function canRunCode() {
  try {
    return new Function('return true')() === true;
  } catch {
    return false;
  }
}

/** A text that is ready to run on any page, or why it can't. */
type Compiled = { make: (...given: unknown[]) => Call; globals: string[] } | { failure: unknown };
type Cache = Record<CodeForm, Map<string, Compiled>>;

// Plain texts of a page are evaluated at every drawing, and most of them aren't code.
const maxCachedSources = 5000;
const caches = new WeakMap<Transform, Cache>();
const createCache = () => Object.fromEntries(Object.keys(forms).map(form => [form, new Map()])) as Cache;

/** Without the globals of a page, the code gets its own. */
export function compileCode(
  form: CodeForm,
  text: string,
  page: PageGlobals = createGlobals(),
  transform: Transform = keepSource,
): Run {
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
      // Made anew for each run: variables that a text forgot to declare don't outlive it.
      const run = make(page.guards, ...globals.map(page.get));
      // Texts are read at every drawing, and are given nothing but records of the page.
      if (form === 'expression') return run.apply(receiver, args);
      const given = args.map(page.guards.wrapWithMembers);
      return form === 'function'
        ? Reflect.apply(run.apply(receiver) as Call, receiver, given)
        : run.apply(receiver, given);
    });
}

function compile(form: CodeForm, source: string, page: PageGlobals): Compiled {
  const { code, names, globals } = guardSource(source, forms[form].parameters, page.has);
  return { make: new Function(...names, code) as (...given: unknown[]) => Call, globals };
}
