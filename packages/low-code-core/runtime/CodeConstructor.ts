import { reportError } from '@pelloq/error-report/report';
import { getOrigin } from '@pelloq/webview/trusted-origins';
import type { Compile } from '../page-code';
import { getBoundSourceName } from '../schema/paths';
import { isRecord } from '../schema/records';
import {
  CodeValueType,
  type DataSourceConfig,
  DataSourceType,
  isCodeExpression,
  type SchemaNode,
  type Values,
} from '../schema/types';
import { str2Json } from '../schema/values';
import { pageHttpClient } from './client';
import type { PageHttp, PageRequestOptions } from './context';
import { ElementValues, type LoopContext } from './ElementValues';
import { FailedSources } from './FailedSources';
import { PageRequestTracker } from './PageRequestTracker';
import { type RequestConfig, RequestManager } from './RequestManager';
import { toHeaderStrings, toPageCodeError, toPageCodeResponse } from './responses';

type HttpRequest = RequestConfig & { preRequest?: string; didRequest?: string; onError?: string };

/** Runtime functions that every element receives. */
export type RuntimeUtils = {
  setState: CodeConstructor['utilSetState'];
  getValue: CodeConstructor['utilGetValue'];
  getSchemaValue: CodeConstructor['utilGetSchemaValue'];
  execEvents: CodeConstructor['_utilExecEvents'];
  execData: CodeConstructor['_utilExecData'];
  mountEle: CodeConstructor['_utilMountEle'];
  unMountEle: CodeConstructor['_utilUnmountEle'];
  execEle: CodeConstructor['_utilExecEle'];
  waitForRequests: PageRequestTracker['waitForRequests'];
  /**
   * Adds a check that runs before the page's POST requests and blocks them while it returns an error message. Returns a
   * function that removes the check.
   */
  addPostCheck: (check: PostCheck) => () => void;
  runCode: CodeConstructor['_utilRunCode'];
  /** Compiles a string of page code to a function that the element can call. */
  compile: Compile;
  /** Runs a function that may call page code during rendering. State changes by that code re-render the page later. */
  read: <Result>(run: () => Result) => Result;
  http: PageHttp;
};

type PostCheck = () => string | undefined;

/** Milliseconds to wait after an element's last change before its dependent data sources are reloaded. */
const reloadDelay = 500;

/**
 * Reports errors instead of throwing them. Reading the state can fail, since untrusted page code may have stored
 * objects that throw when they are read.
 */
function runSafely(run: () => void) {
  try {
    run();
  } catch (failure) {
    reportError(failure);
  }
}

/** Runtime of one open low-code page: its state, its code and its data sources. */
export class CodeConstructor extends ElementValues {
  axiosHeaders: Record<string, string> = {};

  private readonly requests = new RequestManager();
  /**
   * Promises of the data sources that are loading, by name. Each one resolves after the result has been written to the
   * state.
   */
  private readonly pendingLoads = new Map<string, Promise<void>>();
  readonly failedSources = new FailedSources();
  /** User input since the start of each pending load. The load overwrites the input, so it is restored afterwards. */
  private readonly pendingInputs = new Set<Map<SchemaNode, Values>>();
  private readonly requestTracker = new PageRequestTracker();
  private readonly postChecks = new Set<PostCheck>();

  /** Only requests to the trusted origins get the default headers, since these contain the sign-in token. */
  constructor(private readonly trustedOrigins: readonly string[] = []) {
    super();
  }

  readonly _utils: RuntimeUtils = {
    setState: (...args) => runSafely(() => this.setInput(...args)),
    getValue: (...args) => this.read(() => this.utilGetValue(...args)),
    getSchemaValue: (...args) => this.read(() => this.utilGetSchemaValue(...args)),
    execEvents: (...args) => runSafely(() => this._utilExecEvents(...args)),
    execData: node => runSafely(() => this._utilExecData(node)),
    mountEle: (...args) => this._utilMountEle(...args),
    unMountEle: node => this._utilUnmountEle(node),
    execEle: (...args) => runSafely(() => this._utilExecEle(...args)),
    waitForRequests: (...run) => this.requestTracker.waitForRequests(...run),
    addPostCheck: check => {
      this.postChecks.add(check);
      return () => this.postChecks.delete(check);
    },
    runCode: (...args) => this._utilRunCode(...args),
    compile: (form, text) => {
      const run = this.compile(form, text);
      return (...args) => this.read(() => run(...args));
    },
    read: run => this.read(run),
    http: this.context.http,
  };

  /**
   * True while an element reads its values for rendering. If page code changes the state during that time, the page
   * re-renders later.
   */
  isReading = false;

  read<Result>(run: () => Result) {
    const wasReading = this.isReading;
    this.isReading = true;
    try {
      return run();
    } finally {
      this.isReading = wasReading;
    }
  }

  getUtils() {
    return this._utils;
  }

  setDefaultAxiosHeaders(headers: unknown) {
    if (isRecord(headers)) Object.assign(this.axiosHeaders, headers);
  }

  private getDefaultHeaders = (url: string) =>
    this.trustedOrigins.includes(getOrigin(url) ?? '') ? this.axiosHeaders : {};

  /** Parameters that the app adds to every request of the page. */
  private get baseParams() {
    const params = this.context.props._axiosBaseParams;
    return isRecord(params) ? params : {};
  }

  /** Sends a request unless the page has closed. If the page closes before the response, the promise stays pending. */
  private sendWhileOpen<Answer>(send: () => Promise<Answer>) {
    return new Promise<Answer>((resolve, reject) => {
      if (!this.isOpen) return;
      send().then(
        answer => this.isOpen && resolve(answer),
        failure => this.isOpen && reject(failure),
      );
    });
  }

  /**
   * Returns the reason why page code can't send POST requests yet, if there is one. Also shows it to the user, after
   * the page code's own error message.
   */
  private getPostError() {
    const [error] = [...this.postChecks].flatMap(check => check() ?? []);
    if (error) setTimeout(() => this.context.custom.warn(error));
    return error;
  }

  protected createHttp(): PageHttp {
    const send = async (
      givenUrl: unknown,
      options: PageRequestOptions | undefined,
      request: { data?: Values; params?: Values },
    ) => {
      const url = String(givenUrl);
      try {
        const { timeout, headers } = options ?? {};
        const all = { ...toHeaderStrings(headers), ...this.getDefaultHeaders(url) };
        const method = request.data ? 'post' : 'get';
        return toPageCodeResponse(await pageHttpClient.request({ ...request, url, method, timeout, headers: all }));
      } catch (failure) {
        throw toPageCodeError(failure);
      }
    };
    const ask = (...request: Parameters<typeof send>) =>
      this.requestTracker.trackRequest(() => this.sendWhileOpen(() => send(...request)));
    return {
      get: (url, options) => ask(url, options, { params: { ...options?.params, ...this.baseParams } }),
      post: async (url, body, options) => {
        const error = this.getPostError();
        if (error) throw new Error(error);
        return ask(url, options, { data: { ...body, ...this.baseParams }, params: options?.params });
      },
    };
  }

  initCommonState() {
    this._initUrlState();
    const ofType = (type: string) => this.dataSources.filter(source => source.type === type);
    this.initVarState(ofType(DataSourceType.Var));
    this.initHttpState(ofType(DataSourceType.Http));
    this.initDataSetState(ofType(DataSourceType.DataSet));
  }

  private get dataSources() {
    return this.schema?.dataSource?.list ?? [];
  }

  /** Does nothing, since pages in the app have no URL with query parameters. */
  _initUrlState() {}

  initVarState(sources: DataSourceConfig[]) {
    this.setState(Object.fromEntries(sources.map(({ name, value }) => [name, str2Json(value, this.compile)])));
  }

  initDataSetState(sources: DataSourceConfig[]) {
    this.setState(
      Object.fromEntries(sources.map(({ name, dataSourceId, fields }) => [name, { dataSourceId, fields }])),
    );
  }

  initHttpState(sources: DataSourceConfig[]) {
    for (const source of sources) if (!source.options?.manual) this._sendHttpReq(source);
  }

  _parseHttpConfig({ options }: DataSourceConfig): HttpRequest | undefined {
    if (!options?.url) return undefined;
    const { method = '', proxy, baseParams, preRequest, didRequest, onError } = options;
    const evaluate = (value: unknown) => this._utilRunCode(value, undefined, { errExp: true });
    const read = (fields?: { key: string; value: unknown }[]) =>
      Object.fromEntries((fields ?? []).map(({ key, value }) => [key, evaluate(value)]));

    const base =
      isCodeExpression(baseParams) && baseParams.type === CodeValueType.Var ? evaluate(baseParams) : undefined;
    const params: Values = { ...(isRecord(base) ? base : undefined), ...read(options.params) };
    const url = String(evaluate(options.url) ?? '');
    if (proxy) params.target = url;
    const headers = read(options.headers) as Record<string, string>;
    return { method: method.toLowerCase(), params, headers, url: proxy || url, preRequest, didRequest, onError };
  }

  /** Returns a key that is the same for requests with equal URLs and parameters. */
  _genComposeUrl({ url, params }: RequestConfig) {
    return JSON.stringify([url, params]);
  }

  _handlePreReq(request: HttpRequest) {
    const changed = { headers: request.headers, url: request.url, params: request.params };
    this.runFuncCode(request.preRequest, undefined, changed);
    Object.assign(request, { headers: changed.headers, url: String(changed.url ?? ''), params: changed.params });
  }

  _sendHttpReq(source: DataSourceConfig, extra?: { debounce?: number }) {
    const { name } = source;
    const loading = this.loadSource(source, extra).finally(() => {
      if (this.pendingLoads.get(name) === loading) this.pendingLoads.delete(name);
    });
    this.pendingLoads.set(name, loading);
    return loading;
  }

  /** Waits for the pending loads of these data sources, or of all. Returns undefined if none is loading. */
  waitForSources(names: Iterable<string> = this.pendingLoads.keys()): Promise<unknown> | undefined {
    const loads = [...names].flatMap(name => this.pendingLoads.get(name) ?? []);
    return loads.length ? Promise.allSettled(loads) : undefined;
  }

  private async loadSource(source: DataSourceConfig, extra?: { debounce?: number }) {
    const request = source.options?.method ? this._parseHttpConfig(source) : undefined;
    if (!request) return;
    const { name } = source;
    const inputs = new Map<SchemaNode, Values>();
    this.pendingInputs.add(inputs);
    const outcome = await this.sendWhileOpen(async () => this.startRequest(name, request, extra));
    this.pendingInputs.delete(inputs);

    const isSuccess = outcome?.error === false;
    const handler = isSuccess ? request.didRequest : request.onError;
    const result = handler ? this.runFuncCode(handler, undefined, outcome?.body) : isSuccess ? outcome.body : undefined;
    // If the handler's code fails, `runFuncCode` returns the source of the handler, which isn't a result.
    this.failedSources.set(name, outcome?.errorMessage, result === handler ? undefined : result);
    if (!isSuccess && !handler) return;
    this.setState({ [name]: result });
    // Restores the user's input since the request was sent, which the response has overwritten.
    for (const [node, values] of inputs)
      if (getBoundSourceName(node.props?.value) === name) this.utilSetState(node, values);
  }

  private setInput(node?: SchemaNode, values?: Values, loop?: LoopContext) {
    this.utilSetState(node, values, loop);
    // Remembers the input, to restore it after pending loads. Skips input in the rows of a list, since the rows may
    // have moved in the reloaded list.
    if (node && values && !loop) for (const inputs of this.pendingInputs) inputs.set(node, values);
  }

  private startRequest(identifier: string, request: HttpRequest, extra?: { debounce?: number }) {
    if (request.preRequest) this._handlePreReq(request);
    const config = { ...request, params: { ...request.params, ...this.baseParams } };
    try {
      return this.requests.request(
        { identifier, config, composeUrl: this._genComposeUrl(config), shouldSend: () => this.isOpen, ...extra },
        this.getDefaultHeaders,
      );
    } catch {
      // The parameters can't be serialized, for example because they are circular, so no request is sent.
      return undefined;
    }
  }

  _reloadData(name: string) {
    if (!name) return;
    for (const source of this.dataSources) {
      if (source.type !== DataSourceType.Http || source.name !== name) continue;
      const { manual, method = '' } = source.options ?? {};
      // Some pages save data by reloading a data source with a POST request. These requests need the same check as all
      // other POST requests.
      const isPosting = manual && /^(post|put|patch)$/i.test(method);
      if (isPosting && this.getPostError()) return;
      const answer = this._sendHttpReq(source, { debounce: 0 });
      if (isPosting) this.requestTracker.trackLoad(answer);
    }
  }

  _utilExecData(node?: SchemaNode) {
    const names = node?.props?.onData?.events?.map(({ value }) => value) ?? [];
    for (const source of this.dataSources) {
      if (source.type !== DataSourceType.Http || !names.includes(`state.${source.name}`)) continue;
      this._sendHttpReq(source, { debounce: reloadDelay });
    }
  }
}
