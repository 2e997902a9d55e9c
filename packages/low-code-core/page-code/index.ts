import { createGlobals } from './globals';
import { guardSource, guardsName } from './guardSource';
import { guards } from './guards';

export { share } from './guards';

type Run = (receiver: unknown, ...args: unknown[]) => unknown;
type Transform = (source: string) => string;

const result = 'result$';
const asValue = (text: string) => `var ${result} = ${text}\n;return ${result}`;
const asWritten = (text: string) => text;

const forms = {
  /** A value, perhaps followed by further statements. */
  expression: { parameters: ['state', 'urlQuery', 'props'], wrap: asValue },
  /** A function, which is called with the receiver and the arguments. */
  function: { parameters: [], wrap: asValue },
  /** Statements that find their argument in `arguments`. */
  body: { parameters: [], wrap: asWritten },
  /** Statements that add the page's actions to `exports`. */
  actions: { parameters: ['exports'], wrap: asWritten },
  /** A function that draws with an element factory of its own. */
  drawing: { parameters: ['React'], wrap: asValue },
  literal: { parameters: [], wrap: (text: string) => asValue(`(${text}\n)`) },
};

export type CodeForm = keyof typeof forms;

/** Whether the engine lets an app compile code at all; a page that can't run its code would show holes. */
export function canRunCode() {
  try {
    return new Function('return true')() === true;
  } catch {
    return false;
  }
}

type Compiled = Run | { failure: unknown };
type Cache = Record<CodeForm, Map<string, Compiled>>;

// Plain texts of a page are evaluated at every drawing, and most of them aren't code.
const mostTexts = 5000;
const caches = new WeakMap<Transform, Cache>();
const createCache = () => Object.fromEntries(Object.keys(forms).map(form => [form, new Map()])) as Cache;

/** Makes page code ready to run; throws when the text is no code of that form. */
export function compileCode(form: CodeForm, text: string, transform: Transform = asWritten): Run {
  const cache = caches.get(transform) ?? createCache();
  caches.set(transform, cache);
  let compiled = cache[form].get(text);
  if (!compiled) {
    try {
      compiled = compile(form, transform(forms[form].wrap(text)));
    } catch (failure) {
      compiled = { failure };
    }
    if (cache[form].size >= mostTexts) cache[form].clear();
    cache[form].set(text, compiled);
  }
  if (typeof compiled !== 'function') throw compiled.failure;
  return compiled;
}

let globals: Map<string, unknown> | undefined;

function compile(form: CodeForm, source: string): Run {
  globals ??= createGlobals();
  const known = globals;
  const { parameters } = forms[form];
  const guarded = guardSource(source, parameters, name => known.has(name));
  // Most plain texts are a single word, such as a label, and a page reads them all at every drawing.
  if (guarded.code.startsWith(`var ${result} = ${guardsName}.missing(`)) throw new ReferenceError(source);
  const locals = guarded.locals.filter(name => !guarded.globals.includes(name));
  const make = new Function(
    guardsName,
    ...guarded.globals,
    `${locals.length ? `var ${locals};` : ''}return function(${parameters}){${guarded.code}\n}`,
  );
  const given = guarded.globals.map(name => known.get(name));

  // Made anew for each run: variables that a text forgot to declare don't outlive it.
  const run: Run = (receiver, ...args) => make(guards, ...given).apply(receiver, args);
  return form === 'function' ? (receiver, ...args) => (run(receiver) as Run).apply(receiver, args as never) : run;
}
