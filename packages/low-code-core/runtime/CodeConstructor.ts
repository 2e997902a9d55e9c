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
  untilAnswered: CodeRuns['untilAnswered'];
  /** Page code posts nothing while the check gives a reason. Gives a function that takes the check away. */
  checkPosts: (check: PostCheck) => () => void;
  runCode: CodeConstructor['_utilRunCode'];
  /** For functions that an element runs itself. */
  compile: Compile;
  /** Runs what may call code of the page while an element is drawn. */
  read: <Result>(run: () => Result) => Result;
  http: PageHttp;
};

type PostCheck = () => string | undefined;

/** Milliseconds after the last change of an element until its data sources are asked again. */
const settlingTime = 500;

/** What an element does for its user may fail on what page code has put into the state, and the app is not to. */
function contain(run: () => void) {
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
  private readonly underWay = new Map<string, Promise<void>>();
  readonly refusals = new Refusals();
  /** What the user enters while a source is asked, for each question. */
  private readonly entries = new Set<Map<SchemaNode, Values>>();
  private readonly runs = new CodeRuns();
  private readonly postChecks = new Set<PostCheck>();

  /** The default headers tell who is signed in, so they go to these origins only. */
  constructor(private readonly trustedOrigins: readonly string[] = []) {
    super();
  }

  readonly _utils: RuntimeUtils = {
    setState: (...args) => contain(() => this.enter(...args)),
    getValue: (...args) => this.read(() => this.utilGetValue(...args)),
    getSchemaValue: (...args) => this.read(() => this.utilGetSchemaValue(...args)),
    execEvents: (...args) => contain(() => this._utilExecEvents(...args)),
    execData: node => contain(() => this._utilExecData(node)),
    mountEle: (...args) => this._utilMountEle(...args),
    unMountEle: node => this._utilUnmountEle(node),
    execEle: (...args) => contain(() => this._utilExecEle(...args)),
    untilAnswered: (...run) => this.runs.untilAnswered(...run),
    checkPosts: check => {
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

  private headersFor = (url: string) => (this.trustedOrigins.includes(originOf(url) ?? '') ? this.axiosHeaders : {});

  /** Parameters that the host adds to every request of the page. */
  private get baseParams() {
    const params = this.context.props._axiosBaseParams;
    return isRecord(params) ? params : {};
  }

  /** Sends what page code asks of a service. What has left before the page goes arrives, but nobody hears of it. */
  private ask<Answer>(send: () => Promise<Answer>) {
    return new Promise<Answer>((resolve, reject) => {
      if (!this.isOpen) return;
      send().then(
        answer => this.isOpen && resolve(answer),
        failure => this.isOpen && reject(failure),
      );
    });
  }

  /** Why page code can't post yet. The user reads it after what the code itself says of its failure. */
  private findObstacle() {
    const [obstacle] = [...this.postChecks].flatMap(check => check() ?? []);
    if (obstacle) setTimeout(() => this.context.custom.warn(obstacle));
    return obstacle;
  }

  protected createHttp(): PageHttp {
    const send = async (
      url: unknown,
      options: PlainOptions | undefined,
      request: { data?: Values; params?: Values },
    ) => {
      const address = String(url);
      try {
        const { timeout, headers } = options ?? {};
        const all = { ...readHeaders(headers), ...this.headersFor(address) };
        const method = request.data ? 'post' : 'get';
        return readAnswer(await client.request({ ...request, url: address, method, timeout, headers: all }));
      } catch (failure) {
        throw readFailure(failure);
      }
    };
    const ask = (...request: Parameters<typeof send>) => this.runs.ask(() => this.ask(() => send(...request)));
    return {
      get: (url, options) => ask(url, options, { params: { ...options?.params, ...this.baseParams } }),
      post: async (url, body, options) => {
        const obstacle = this.findObstacle();
        if (obstacle) throw new Error(obstacle);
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
    const answer = this.fill(source, extra).finally(() => {
      if (this.underWay.get(name) === answer) this.underWay.delete(name);
    });
    this.underWay.set(name, answer);
    return answer;
  }

  /** Ends when what these sources, or all, are asked for by now has been written; nothing when they aren't asked. */
  answersOf(names: Iterable<string> = this.underWay.keys()): Promise<unknown> | undefined {
    const answers = [...names].flatMap(name => this.underWay.get(name) ?? []);
    return answers.length ? Promise.allSettled(answers) : undefined;
  }

  private async fill(source: DataSourceConfig, extra?: { debounce?: number }) {
    const request = source.options?.method ? this._parseHttpConfig(source) : undefined;
    if (!request) return;
    const { name } = source;
    const entered = new Map<SchemaNode, Values>();
    this.entries.add(entered);
    const outcome = await this.ask(async () => this.startRequest(name, request, extra));
    this.entries.delete(entered);

    const isAnswered = outcome?.error === false;
    const read = isAnswered ? request.didRequest : request.onError;
    const given = read ? this.runFuncCode(read, undefined, outcome?.body) : isAnswered ? outcome.body : undefined;
    // Code that fails gives its own text.
    this.refusals.note(name, outcome?.refusal, given === read ? undefined : given);
    if (!isAnswered && !read) return;
    this.setState({ [name]: given });
    // The answer is older than these.
    for (const [node, values] of entered) if (boundData(node.props?.value) === name) this.utilSetState(node, values);
  }

  private enter(node?: SchemaNode, values?: Values, loop?: LoopContext) {
    this.utilSetState(node, values, loop);
    // Nobody knows where a row has gone when the list comes anew.
    if (node && values && !loop) for (const entered of this.entries) entered.set(node, values);
  }

  private startRequest(identifier: string, request: HttpRequest, extra?: { debounce?: number }) {
    if (request.preRequest) this._handlePreReq(request);
    const config = { ...request, params: { ...request.params, ...this.baseParams } };
    try {
      return this.requests.request(
        { identifier, config, composeUrl: this._genComposeUrl(config), isWanted: () => this.isOpen, ...extra },
        this.headersFor,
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
      if (isPosting && this.findObstacle()) return;
      const answer = this._sendHttpReq(source, { debounce: 0 });
      if (isPosting) this.runs.follow(answer);
    }
  }

  _utilExecData(node?: SchemaNode) {
    const names = node?.props?.onData?.events?.map(({ value }) => value) ?? [];
    for (const source of this.dataSources) {
      if (source.type !== DataSourceType.Http || !names.includes(`state.${source.name}`)) continue;
      this._sendHttpReq(source, { debounce: settlingTime });
    }
  }
}
