import { type CodeForm, compilePageCode, createPageGlobals, grantPageCodeFullAccess } from '../page-code';
import { createPageLibraries } from '../page-code/libraries';
import { copyPlainData, deepMerge, getOwnProperty, isPlainObject, isRecord, setOwnProperty } from '../schema/records';
import { CodeValueType, isCodeExpression, type PageSchema, type PageState, type Values } from '../schema/types';
import type { ElementHandleRef, PageCodeContext, PageHttp } from './context';

const nothing = () => {};

/** State of an open low-code page, with the functions that run the page's code. */
export abstract class PageCode {
  state: PageState = {};
  schema = {} as PageSchema;
  eleInstance = new Map<string, ElementHandleRef>();
  /** State changes made before the viewer connected its `setState`. */
  cacheState: Values[] = [];
  /**
   * Whether the viewer that shows the page has connected its `setState`. Until then, changes are queued in
   * `cacheState`.
   */
  initial = false;
  exports: Values = Object.create(null);
  transform?: (source: string) => string;
  context: PageCodeContext;

  /** False once the page has closed. A closed page's code can't send requests, change the state or show messages. */
  protected isOpen = true;

  /** Value of `this` in page code: a copy of `context` in which all functions are wrapped for the sandbox. */
  private pageContext = {} as PageCodeContext;
  private readonly globals = createPageGlobals(() => this.context.custom.warn('页面运行时间过长，部分操作已停止'));
  private actions?: Values;

  constructor() {
    this.context = {
      http: grantPageCodeFullAccess(this.createHttp()),
      resolves: createPageLibraries(),
    } as PageCodeContext;
    this._initContext();
  }

  protected abstract createHttp(): PageHttp;
  abstract _reloadData(name: string): void;
  abstract _$(id: string): ReturnType<PageCodeContext['$']>;

  /**
   * Creates the members that page code can use on `this`. Functions that aren't passed to `grantPageCodeFullAccess` can
   * only return copies of data.
   */
  _initContext() {
    const { wrapWithMembers } = this.globals.guards;
    const own = grantPageCodeFullAccess({
      $: (id: string) => {
        const element = this._$(id);
        return element && wrapWithMembers(grantPageCodeFullAccess(element));
      },
      getEleHook: (id: string) => wrapWithMembers(getOperations(this.getEleHook(id))),
      require: (key: string) => this.require(key),
    });
    Object.assign(this.context, {
      ...own,
      reloadData: (name: string) => this._reloadData(name),
      setState: nothing,
      setCompState: nothing,
      that: {},
      props: {},
      state: {},
      custom: { warn: nothing, ok: nothing, error: nothing },
    } satisfies Partial<PageCodeContext>);
    this.updatePageContext();
  }

  /**
   * Updates the value of `this` in page code. All functions in it are wrapped, since untrusted page code could get the
   * originals with built-ins like `Object.values`.
   */
  private updatePageContext() {
    const { wrap } = this.globals.guards;
    const wrapDeep = (member: unknown): unknown => {
      if (Array.isArray(member)) return member.map(wrapDeep);
      if (!isPlainObject(member)) return wrap(member);
      return Object.fromEntries(Object.entries(member).map(([name, part]) => [name, wrapDeep(part)]));
    };
    const { state, ...others } = this.context;
    this.pageContext = { ...(wrapDeep(others) as PageCodeContext), state };
  }

  /** Compiles code that shares its globals with all other code of the page. */
  protected readonly compile = (form: CodeForm, text: string, transform?: (source: string) => string) =>
    compilePageCode(form, text, this.globals, transform);

  updateSchema(schema: PageSchema) {
    this.schema = schema;
  }

  setTransformer(transform: unknown) {
    if (typeof transform === 'function') this.transform = transform as typeof this.transform;
  }

  setContext(partial: Partial<PageCodeContext>) {
    deepMerge(this.context, this.disableWhenClosed(partial));
    this.updatePageContext();
    if (!partial.setState) return;
    this.initial = true;
    this.clearCache();
  }

  /** Makes the viewer's functions do nothing after the page has closed, since page code may still call them. */
  private disableWhenClosed<Given extends object>(given: Given): Given {
    const isOpen = () => this.isOpen;
    const bind = ([name, value]: [string, unknown]) => {
      if (typeof value !== 'function') return [name, isPlainObject(value) ? this.disableWhenClosed(value) : value];
      const bound = {
        [name](...args: unknown[]) {
          return isOpen() ? Reflect.apply(value, this, args) : undefined;
        },
      };
      return [name, bound[name]];
    };
    return Object.fromEntries(Object.entries(given).map(bind));
  }

  updateState(state: PageState) {
    replaceFields(this.state, state);
    this.context.state ??= {};
    replaceFields(this.context.state, state.common ?? {});
  }

  setState(values?: Values) {
    if (!values || !Object.keys(values).length) return;
    this.excludeConst(values);
    if (this.initial) this.context.setState(values);
    else this.cacheState.push(values);
  }

  clearCache() {
    if (!this.initial) return;
    for (const values of this.cacheState.splice(0)) this.setState(values);
  }

  /** Removes the page's URL parameters from state changes, since they are read-only. */
  excludeConst(values: Values) {
    delete values.urlQuery;
  }

  require(key: string) {
    return getOwnProperty(this.context.resolves, key);
  }

  getEleHook(id: string) {
    return this.eleInstance.get(id)?.current;
  }

  getAction(name: string) {
    return this.exports[name];
  }

  initActionCode(text?: string) {
    if (!text) return;
    try {
      const made: Values = {};
      this.compile('actions', text, this.transform)(undefined, made);
      Object.assign(this.exports, made);
      this.actions = undefined;
    } catch {
      // If the page's action code fails, the page has no actions.
    }
  }

  get thatExports(): Values {
    this.actions ??= Object.freeze(
      Object.fromEntries(
        Object.entries(this.exports).map(([name, value]) => [
          name,
          typeof value === 'function'
            ? this.globals.guards.wrap(
                grantPageCodeFullAccess((...args: unknown[]) => this.execAction(name, undefined, ...args)),
              )
            : value,
        ]),
      ),
    );
    return this.actions;
  }

  handleContext(extras?: Values): PageCodeContext {
    return { ...this.pageContext, that: this.thatExports, ...extras };
  }

  /** Evaluates an expression. If that fails, returns undefined or, with `keepsText`, the string itself. */
  runVarCode(text: unknown, extras?: Values, keepsText?: boolean): unknown {
    if (typeof text !== 'string' || !text) return text;
    try {
      const run = this.compile('expression', text, this.transform);
      const common = this.state.common ?? {};
      return run(this.handleContext(extras), common, common.urlQuery ?? {}, this.pageContext.props);
    } catch {
      return keepsText ? text : undefined;
    }
  }

  /** Calls a function given as source code. Returns the source if the call fails. */
  runFuncCode(text?: string, extras?: Values, ...args: unknown[]): unknown {
    if (!text) return undefined;
    try {
      return this.compile('function', text)(this.handleContext(extras), ...args);
    } catch {
      return text;
    }
  }

  runFuncBoyCode(text?: string, argument?: unknown): unknown {
    if (!text) return undefined;
    try {
      return this.compile('body', text)(this.handleContext(), argument);
    } catch {
      return undefined;
    }
  }

  runNode(value: unknown, extras?: Values, ...args: unknown[]): unknown {
    if (!isCodeExpression(value)) return value;
    return value.type === CodeValueType.Function
      ? this.runFuncCode(value.value, extras, ...args)
      : this.runVarCode(value.value, extras);
  }

  _utilRunCode(value: unknown, extras?: Values, options?: { errExp?: boolean }, ...args: unknown[]): unknown {
    if (isCodeExpression(value)) return this.runNode(value, extras, ...args);
    return this.runVarCode(value, extras, options?.errExp);
  }

  execAction(name?: string, extras?: Values, ...args: unknown[]): unknown {
    const action = name ? this.getAction(name) : undefined;
    if (typeof action !== 'function') return undefined;
    try {
      const given = args.map(this.globals.guards.wrapWithMembers);
      const result = this.globals.run(() => Reflect.apply(action, this.handleContext(extras), given));
      if (result instanceof Promise) result.catch(nothing);
      return result;
    } catch {
      return undefined;
    }
  }

  destory() {
    this.initial = false;
    this.isOpen = false;
    this.globals.stop();
    this._initContext();
  }
}

/** Returns the operations of an element that page code can call, and copies of its data. */
function getOperations(handle: unknown) {
  if (!isRecord(handle)) return undefined;
  const operations = Object.entries(handle).map(([name, run]) => [
    name,
    typeof run === 'function' ? run.bind(handle) : copyPlainData(run),
  ]);
  return Object.fromEntries(operations);
}

function replaceFields(record: Values, values: Values) {
  for (const key of Object.keys(record)) delete record[key];
  for (const [key, value] of Object.entries(values)) setOwnProperty(record, key, value);
}
