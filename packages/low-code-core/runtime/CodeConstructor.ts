import { reportError } from '@pelloq/error-report/report';
import { originOf } from '@pelloq/webview/trusted-origins';
import type { Compile } from '../page-code';
import { boundData } from '../schema/paths';
import { isRecord } from '../schema/records';
import {
  CodeValueType,
  type DataSourceConfig,
  DataSourceType,
  isCodeValue,
  type SchemaNode,
  type Values,
} from '../schema/types';
import { str2Json } from '../schema/values';
import { readAnswer, readFailure, readHeaders } from './answers';
import { CodeRuns } from './CodeRuns';
import { client } from './client';
import type { PageHttp, PlainOptions } from './context';
import { ElementValues, type LoopContext } from './ElementValues';
import { Refusals } from './Refusals';
import { type RequestConfig, RequestManager } from './RequestManager';

type HttpRequest = RequestConfig & { preRequest?: string; didRequest?: string; onError?: string };

/** What every element is given of the runtime. */
export type RuntimeUtils = {
  setState: CodeConstructor['utilSetState'];
  getValue: CodeConstructor['utilGetValue'];
  getSchemaValue: CodeConstructor['utilGetSchemaValue'];
  execEvents: CodeConstructor['_utilExecEvents'];
  execData: CodeConstructor['_utilExecData'];
  mountEle: CodeConstructor['_utilMountEle'];
  unMountEle: CodeConstructor['_utilUnmountEle'];
  execEle: CodeConstructor['_utilExecEle'];
  waitForRequests: CodeRuns['waitForRequests'];
  /** Page code posts nothing while the check gives a reason. Gives a function that takes the check away. */
  addPostCheck: (check: PostCheck) => () => void;
  runCode: CodeConstructor['_utilRunCode'];
  /** For functions that an element runs itself. */
  compile: Compile;
  /** Runs what may call code of the page while an element is drawn. */
  read: <Result>(run: () => Result) => Result;
  http: PageHttp;
};

type PostCheck = () => string | undefined;

/** Milliseconds after the last change of an element until its data sources are asked again. */
const reloadDelay = 500;

/** What an element does for its user may fail on what page code has put into the state, and the app is not to. */
function runSafely(run: () => void) {
  try {
    run();
  } catch (failure) {
    reportError(failure);
  }
}

/** The runtime of one shown page: its state, its code and its data sources. */
export class CodeConstructor extends ElementValues {
  axiosHeaders: Record<string, string> = {};

  private readonly requests = new RequestManager();
  /** What each source was last asked for, until that has been written. */
  private readonly pendingLoads = new Map<string, Promise<void>>();
  readonly failedSources = new Refusals();
  /** What the user enters while a source is asked, for each question. */
  private readonly pendingInputs = new Set<Map<SchemaNode, Values>>();
  private readonly requestTracker = new CodeRuns();
  private readonly postChecks = new Set<PostCheck>();

  /** The default headers tell who is signed in, so they go to these origins only. */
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

  /** Whether an element reads what it shows. It would read again after whatever page code writes meanwhile. */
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
    this.trustedOrigins.includes(originOf(url) ?? '') ? this.axiosHeaders : {};

  /** Parameters that the host adds to every request of the page. */
  private get baseParams() {
    const params = this.context.props._axiosBaseParams;
    return isRecord(params) ? params : {};
  }

  /** Sends what page code asks of a service. What has left before the page goes arrives, but nobody hears of it. */
  private sendWhileOpen<Answer>(send: () => Promise<Answer>) {
    return new Promise<Answer>((resolve, reject) => {
      if (!this.isOpen) return;
      send().then(
        answer => this.isOpen && resolve(answer),
        failure => this.isOpen && reject(failure),
      );
    });
  }

  /** Why page code can't post yet. The user reads it after what the code itself says of its failure. */
  private getPostError() {
    const [error] = [...this.postChecks].flatMap(check => check() ?? []);
    if (error) setTimeout(() => this.context.custom.warn(error));
    return error;
  }

  protected createHttp(): PageHttp {
    const send = async (
      givenUrl: unknown,
      options: PlainOptions | undefined,
      request: { data?: Values; params?: Values },
    ) => {
      const url = String(givenUrl);
      try {
        const { timeout, headers } = options ?? {};
        const all = { ...readHeaders(headers), ...this.getDefaultHeaders(url) };
        const method = request.data ? 'post' : 'get';
        return readAnswer(await client.request({ ...request, url, method, timeout, headers: all }));
      } catch (failure) {
        throw readFailure(failure);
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

  /** A page on a phone has no address whose query it could read. */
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

    const base = isCodeValue(baseParams) && baseParams.type === CodeValueType.Var ? evaluate(baseParams) : undefined;
    const params: Values = { ...(isRecord(base) ? base : undefined), ...read(options.params) };
    const url = String(evaluate(options.url) ?? '');
    if (proxy) params.target = url;
    const headers = read(options.headers) as Record<string, string>;
    return { method: method.toLowerCase(), params, headers, url: proxy || url, preRequest, didRequest, onError };
  }

  /** Tells whether two requests ask for the same, by what their code gave. */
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

  /** Ends when what these sources, or all, are asked for by now has been written; nothing when they aren't asked. */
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
    // Code that fails gives its own text.
    this.failedSources.set(name, outcome?.errorMessage, result === handler ? undefined : result);
    if (!isSuccess && !handler) return;
    this.setState({ [name]: result });
    // The answer is older than these.
    for (const [node, values] of inputs) if (boundData(node.props?.value) === name) this.utilSetState(node, values);
  }

  private setInput(node?: SchemaNode, values?: Values, loop?: LoopContext) {
    this.utilSetState(node, values, loop);
    // Nobody knows where a row has gone when the list comes anew.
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
      // Parameters that no request can carry.
      return undefined;
    }
  }

  _reloadData(name: string) {
    if (!name) return;
    for (const source of this.dataSources) {
      if (source.type !== DataSourceType.Http || source.name !== name) continue;
      const { manual, method = '' } = source.options ?? {};
      // Pages also save by a source that they ask only then.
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
