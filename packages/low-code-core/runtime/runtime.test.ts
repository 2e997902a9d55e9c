/** @jest-environment node */
import { FssClient, FssError } from '@pelloq/fss';
import { setFssServerUrl } from '@pelloq/fss/servers';
import { markPickedFileForUpload } from '@pelloq/media/picked-file';
import { cacheDirectory, writeTextFile } from '@pelloq/platform/files';
import {
  CodeConstructor,
  type PageCodeContext,
  type PageSchema,
  type PageState,
  type SchemaNode,
  type Values,
} from '..';
import { runWithoutTimeLimit, sandboxProbeCode, watchBuiltIns } from '../page-code/samples';
import { pageHttpClient } from './client';
import { getResponseErrorMessage, toPageCodeResponse } from './responses';

// The tests run in Node, since they start a local server. The browser versions of these modules would need a DOM.
jest.mock('@pelloq/platform/system', () => ({
  getOS: () => 'android',
  getAppLifecycleState: () => 'active',
  onAppLifecycleChange: () => () => {},
}));
jest.mock('@pelloq/platform/documents', () => ({}));

/**
 * Only the members that the server uses. A request is an async iterable of text parts, which lets
 * the handler read the body with `for await`.
 */
type Request = AsyncIterable<string> & { url: string; method: string; headers: { token?: string } };
type Response = { statusCode: number; setHeader: (name: string, value: string) => void; end: (text: string) => void };

/**
 * Shared by the server and all tests. An entry is added once the whole body has arrived but before
 * the response is sent, so a test can tell that a request is under way while its answer is still
 * delayed.
 */
const received: { url: string; method: string; token?: string; body: string }[] = [];
// Uses `requireActual` instead of an import, since Node's types aren't available in the app.
const server = jest.requireActual('node:http').createServer(async (request: Request, response: Response) => {
  // Node gives only the path and query here, such as `/save?delay=50`. That is what `received`
  // stores, and why `origin` is needed as the base to parse it.
  const { url, method, headers } = request;
  let body = '';
  for await (const part of request) body += part;
  received.push({ url, method, token: headers.token, body });
  const { pathname, searchParams } = new URL(url, origin);
  // Query parameters control the answer. `delay` holds it back by that many milliseconds, and `id`
  // replaces the path as the data: `/a?id=x` gives `{ data: 'x' }`, while `/b` gives `{ data: '/b'
  // }`.
  setTimeout(
    () => {
      response.statusCode = pathname.startsWith('/fails') ? 500 : 200;
      response.setHeader('Content-Type', 'application/json');
      // Puts the same word in each response that the tests use as sign-in token. A cookie that
      // reaches page code then fails the same `not.toContain('secret')` checks as a leaked request
      // header.
      response.setHeader('Set-Cookie', 'token=secret');
      response.end(JSON.stringify({ data: searchParams.get('id') ?? pathname }));
    },
    Number(searchParams.get('delay') ?? 0),
  );
});
let origin: string;

beforeAll(async () => {
  // Port 0 makes the system pick a free port, so `origin` is known only from here on. Tests must
  // read it inside their bodies; in a `test.each` table it would still be undefined.
  await new Promise(resolve => server.listen(0, '127.0.0.1', resolve));
  origin = `http://127.0.0.1:${server.address().port}`;
});
afterAll(() => {
  server.close();
  // `close` only stops new connections and waits for open ones. Connections that are kept alive
  // have to be ended too, or they could keep the process running.
  server.closeAllConnections();
});
// Empties the array in place, since the server's handler keeps adding to this same array. A
// request that arrives after its own test has ended would be counted in the next one.
beforeEach(() => received.splice(0));

const node = (id: string, props: SchemaNode['props'] = {}, rest: Partial<SchemaNode> = {}): SchemaNode => ({
  id,
  component: 'Input',
  props,
  ...rest,
});
const expression = (value: string) => ({ type: 'Expression' as const, value });

/** Opens a page as the viewer does: stores the page's state and passes each state change back to the runtime. */
function openPage(
  schema: Partial<PageSchema>,
  { trusted = true, props = {} }: { trusted?: boolean; props?: Values } = {},
) {
  const runtime = new CodeConstructor(trusted ? [origin] : []);
  let state: PageState = {};
  // Replaces the state and the entry of `id` instead of changing them, so objects that were read
  // earlier keep their content. The merge is one level deep: `{ form: … }` replaces the whole
  // `form`.
  const merge = (id: string, values: Values) => {
    state = { ...state, [id]: { ...state[id], ...values } };
    runtime.updateState(state);
  };
  const shown: string[] = [];
  runtime.updateSchema({ id: 'Page', component: 'Page', ...schema });
  runtime.setContext({
    props,
    // A function gets the current common state, or an empty object before the first change. If it
    // returns nothing, no value changes, but the runtime is still given a new state.
    setState: values => merge('common', (typeof values === 'function' ? values(state.common ?? {}) : values) ?? {}),
    // The keys are element ids, and each element's values are merged into its own entry.
    setCompState: values => {
      for (const [id, local] of Object.entries(values)) merge(id, local);
    },
    custom: { ok: text => shown.push(text), warn: text => shown.push(text), error: text => shown.push(text) },
  });
  // The context is already set here, so state changes and messages that the page causes from now
  // on reach `merge` and `shown`.
  runtime.initActionCode(schema.actions?.init);
  runtime.initCommonState();
  // `RequestManager` asks for the default headers only after its timer, even with a debounce of 0.
  // A request that is started by the calls above can therefore still carry this token.
  runtime.setDefaultAxiosHeaders({ token: 'secret' });
  // `common` is a function because `merge` replaces `state` on every change. A plain value would
  // stay at what it was when the page opened.
  return { runtime, shown, common: () => state.common ?? {}, util: runtime.getUtils() };
}

/**
 * Checks about every 10 ms, up to 200 times, so it gives up after roughly two seconds. The final
 * `expect` then fails at the condition itself, before Jest's default time limit for a test.
 */
const until = async (check: () => unknown) => {
  for (let tries = 0; tries < 200 && !check(); tries++) await new Promise(resolve => setTimeout(resolve, 10));
  expect(check()).toBeTruthy();
};

test('runs expressions and actions of a page on its state', async () => {
  const name = node('name', { value: expression('state.form.name'), fieldName: 'name' });
  const amount = node('amount', {
    value: '0',
    label: '金额',
    title: expression('this.that.format(state.form.amount)'),
    onChange: { events: [{ name: 'changed', args: 'state.form.unit' }, { name: 'missing' }] },
  });
  const { runtime, util, shown, common } = openPage(
    {
      children: [name, amount],
      dataSource: { list: [{ type: 'variable', name: 'form', value: '{ name: "桥梁", amount: 1234.5, unit: "元" }' }] },
      actions: {
        init: `var count = 0;
        exports.format = function(n) { return new (this.require('decimal.js'))(n).toFixed(2) + this.props.suffix };
        exports.changed = function(payload) {
          count++;
          this.custom.ok(payload.value + this.args + count);
          this.$('amount').setValue({ value: payload.value });
          this.setState(old => ({ copied: { ...old.form } }));
        };
        exports.broken = function() { nowhere.now() };`,
      },
    },
    { props: { suffix: '元' } },
  );

  // The text '0' comes back as the number 0, while a label that isn't code stays text. The title
  // passes 1234.5 through `format`: `toFixed(2)` gives '1234.50', and the suffix comes from the
  // page's props.
  expect(util.getValue(amount, ['value', 'label', 'title'])).toEqual({ value: 0, label: '金额', title: '1234.50元' });
  // The value is bound to `state.form.name`, so it is written there and not just kept with the
  // element. The other fields of `form` must survive.
  util.setState(name, { value: '隧道' });
  expect(util.getValue(name, 'value')).toBe('隧道');
  expect(common().form).toMatchObject({ name: '隧道', unit: '元' });

  // `count` lives in the action code, which runs once, so it goes on from 1 to 2 between the two
  // events. `args` is evaluated to '元', and the event without a matching action is skipped without
  // a message.
  util.execEvents(amount, 'onChange', { value: 8 });
  util.execEvents(amount, 'onChange', { value: 9 });
  expect(shown).toEqual(['8元1', '9元2']);
  expect(util.getValue(amount, 'value')).toBe(9);
  expect(common().copied).toMatchObject({ name: '隧道' });
  // An action that throws gives undefined instead of passing the error to the app. The next line
  // checks that a name inherited by every object doesn't count as an action.
  expect(runtime.execAction('broken')).toBeUndefined();
  expect(runtime.execAction('constructor')).toBeUndefined();
});

test('defines no actions if the action code throws', () => {
  // `one` is assigned before the code throws, and must still be gone: either all actions of a page
  // are defined or none.
  const { runtime } = openPage({ actions: { init: 'exports.one = () => 1; missing()' } });
  expect(runtime.execAction('one')).toBeUndefined();
});

test('reads and writes the loop item of elements in a loop', () => {
  const field = node('price', { fieldName: 'price' });
  const bound = node('unit', { value: expression('this.row.more.unit') });
  const { util, common } = openPage({
    dataSource: { list: [{ type: 'variable', name: 'goods', value: '{ rows: [{ price: 1 }, { price: 2 }] }' }] },
  });
  const written = expression('state.goods.rows');
  // `loopKey` and `loopIdx` name the variables of the loop, here `row` and `at`. As `_loop.value`
  // is an expression, writes go to the row at index 1 of `state.goods.rows`.
  const loop = { row: { price: 2 }, at: 1, _loop: { value: written, loopKey: 'row', loopIdx: 'at' } };
  // Kept to check below that writing creates a new array. With the old array, code that compares
  // references would miss the change.
  const before = (common().goods as Values).rows;

  expect(util.getValue(field, 'value', loop)).toBe(2);
  util.setState(field, { value: 5, open: true }, loop);
  util.setState(bound, { value: '吨' }, loop);
  // The first row is untouched, and the missing `more` was created on the way to `unit`. `open`
  // isn't the element's value, so it doesn't end up in the row; it is read back from the element
  // below.
  expect(common().goods).toEqual({ rows: [{ price: 1 }, { price: 5, more: { unit: '吨' } }] });
  expect((common().goods as Values).rows).not.toBe(before);
  expect(util.getValue(field, 'open')).toBe(true);

  // This loop runs over a plain array, so there is no place in the state to write to. The item
  // itself is changed, and a new number in `_forceupdateKey_` is the state change that goes with
  // it. Without `loopKey` and `loopIdx`, the variables are `item` and `index`.
  const list = [{ price: 1 }];
  util.setState(field, { value: 7 }, { item: list[0], index: 0, _loop: { value: list } });
  expect(list).toEqual([{ price: 7 }]);
  expect(common()._forceupdateKey_).toEqual(expect.any(Number));
});

/**
 * The given options come last, so a source can replace the method GET.
 */
const http = (name: string, options: object) => ({ type: 'http', name, options: { method: 'GET', ...options } });

test('loads data sources into the common state', async () => {
  const { runtime, common } = openPage(
    {
      dataSource: {
        list: [
          http('plain', {
            url: `${origin}/a`,
            params: [
              { key: 'id', value: '名称' },
              { key: 'n', value: expression('1+1') },
            ],
          }),
          http('posted', {
            url: expression(`"${origin}" + "/b"`),
            method: 'Post',
            params: [{ key: 'n', value: 3 }],
            didRequest: 'body => body.data + "!"',
          }),
          http('failing', {
            url: `${origin}/fails`,
            onError: 'function(answer) { return answer.status + answer.data.data }',
          }),
          http('through', { url: 'http://other.example/c', proxy: `${origin}/proxy` }),
          http('changed', {
            url: `${origin}/d`,
            preRequest: 'request => { request.params.id = "later"; request.url += "2" }',
          }),
          http('manual', { url: `${origin}/e`, manual: true }),
          http('urlQuery', { url: `${origin}/f` }),
          { type: 'dataSet', name: 'set', dataSourceId: 7, fields: ['a'] },
        ],
      },
    },
    { props: { _axiosBaseParams: { org: '01' } } },
  );
  // Six of the eight sources send a request on opening: `manual` waits for a reload, and `set` has
  // no URL. `urlQuery` is among the six, although its response must not appear in the state below.
  await until(
    () => received.length === 6 && common().changed && common().failing && common().through && common().posted,
  );

  // `didRequest` gets the body, so `/b` becomes '/b!'. `onError` gets the whole response, hence
  // 500 plus the path in its body. `preRequest` may change the request before it is sent, so the
  // server answers with the new `id`.
  expect(common()).toEqual({
    plain: { data: '名称' },
    posted: '/b!',
    failing: '500/fails',
    through: { data: '/proxy' },
    changed: { data: 'later' },
    set: { dataSourceId: 7, fields: ['a'] },
  });
  expect(received.every(({ token }) => token === 'secret')).toBe(true);
  // The page's base parameters are added after the source's own ones. A POST request carries both
  // in its body, a GET request in its URL.
  expect(received.find(({ method }) => method === 'POST')?.body).toBe('{"n":3,"org":"01"}');
  // With a proxy, the request goes to the proxy's URL and the original URL becomes the parameter
  // `target`. The HTTP client encodes its slashes but leaves the colon as it is.
  expect(received.find(({ url }) => url.startsWith('/proxy'))?.url).toBe(
    '/proxy?target=http:%2F%2Fother.example%2Fc&org=01',
  );

  runtime._reloadData('manual');
  await until(() => common().manual);
});

test('reloads once after several changes, and ignores the response to an outdated request', async () => {
  const source = http('found', {
    url: `${origin}/search`,
    manual: true,
    params: [
      { key: 'id', value: expression('state.word') },
      { key: 'delay', value: expression('state.delay') },
    ],
  });
  const search = node('search', { onData: { events: [{ value: 'state.found' }] } });
  const { runtime, util, common } = openPage({ dataSource: { list: [source] } });

  // The second change follows at once, while the first reload is still waiting. Only one request
  // is sent, and it must use the word that is current at that time, not the one that started the
  // wait.
  for (const word of ['桥', '桥梁']) {
    runtime.setState({ word });
    util.execData(search);
  }
  await until(() => common().found);
  expect(common().found).toEqual({ data: '桥梁' });
  expect(received).toHaveLength(1);

  runtime.setState({ word: '旧', delay: 200 });
  runtime._reloadData('found');
  // The slow request has to reach the server before the next one starts. Otherwise it might never
  // be sent, and the test wouldn't cover a late response.
  await until(() => received.length === 2);
  runtime.setState({ word: '新', delay: 0 });
  runtime._reloadData('found');
  // The old response is due 200 ms after its request, so by now it would have overwritten the new
  // data if it were still accepted.
  await new Promise(resolve => setTimeout(resolve, 300));
  expect(common().found).toEqual({ data: '新' });
});

test('keeps user input that is entered during a reload', async () => {
  // The delay leaves time to enter a value while the response is pending.
  const params = [{ key: 'delay', value: 100 }];
  const source = http('bill', { url: `${origin}/bill`, params, didRequest: '() => ({ name: "旧名", amount: 2 })' });
  const name = node('name', { value: expression('state.bill.name') });
  const { runtime, util, common } = openPage({ dataSource: { list: [source] } });
  await runtime.waitForSources(['bill']);
  util.setState(name, { value: '新名' });
  expect(common().bill).toEqual({ name: '新名', amount: 2 });

  // The edit above was made before this reload, so the response replaces it. In the next reload,
  // the edit comes after the start and is kept, while `amount` is still taken from the response.
  runtime._reloadData('bill');
  await runtime.waitForSources(['bill']);
  expect(common().bill).toEqual({ name: '旧名', amount: 2 });
  runtime._reloadData('bill');
  util.setState(name, { value: '更新的' });
  await runtime.waitForSources(['bill']);
  expect(common().bill).toEqual({ name: '更新的', amount: 2 });
});

// A service's own message is used only if the body has `success: false`. The row with status 400
// has a message but no such flag, so it gets the general text. Status 404 gives no error even with
// the flag.
test.each<[number, object, string | undefined]>([
  [200, { data: {} }, undefined],
  [200, { success: false, message: '暂无权限查看' }, '暂无权限查看'],
  [404, { success: false }, undefined],
  [400, { message: 'Bad Request' }, '数据加载失败'],
  [401, {}, '数据加载失败'],
  [429, {}, '数据加载失败'],
  [500, {}, '数据加载失败'],
])('reads the error message of status %i with body %j: %s', (status, data, reason) => {
  expect(getResponseErrorMessage({ status, data })).toBe(reason);
});

// The first handler supplies the name, so there is nothing to report. The second returns an object
// without it and the third throws; both leave the field blank.
test.each([
  ['() => ({ name: "新合同" })', undefined],
  ['() => ({ failure: "查不到" })', '数据加载失败'],
  ['answer => answer.none.name', '数据加载失败'],
])('reports a failed data source unless %s provides a value for the field', async (onError, reason) => {
  const source = http('bill', { url: `${origin}/fails`, onError });
  const { runtime } = openPage({ dataSource: { list: [source] } });
  await runtime.waitForSources(['bill']);
  // `state.other` doesn't belong to the failed source. It must neither cause an error in the first
  // row nor hide the one in the other rows.
  expect(runtime.failedSources.getError([expression('state.bill.name'), expression('state.other')])).toBe(reason);
});

test('keeps the data of two pages with the same schema apart', async () => {
  const params = [
    { key: 'id', value: expression('props.id') },
    { key: 'delay', value: 100 },
  ];
  const schema = { dataSource: { list: [http('bill', { url: `${origin}/bill`, params })] } };
  // Both pages open before either response arrives. If they shared their pending requests, the
  // equal source name would make one page cancel or reuse the request of the other.
  const pages = ['first', 'second'].map(id => openPage(schema, { props: { id } }));
  await until(() => pages.every(({ common }) => common().bill));
  expect(pages.map(({ common }) => common().bill)).toEqual([{ data: 'first' }, { data: 'second' }]);
});

test('sends the sign-in token to trusted origins only, and never shows it to page code', async () => {
  // Tries two ways to see the final headers: an iterator on the given headers, which records the
  // object it is called on, and a `transformRequest` function, which the HTTP client would call
  // with all headers. What they catch is returned along with the answer.
  const init = `exports.ask = async function(url) {
    const seen = [];
    const headers = { a: '1', [Symbol.iterator]() { seen.push({ ...this }); return [].values() } };
    const options = { transformRequest: (data, all) => { seen.push(all); return data }, headers };
    const answer = await this.http.get(url, options).catch(failure => failure);
    return JSON.stringify([answer, Object.values(answer), seen]);
  }`;
  for (const trusted of [true, false]) {
    const { runtime } = openPage({ actions: { init } }, { trusted });
    for (const path of ['/a', '/fails']) {
      expect(await runtime.execAction('ask', undefined, origin + path)).not.toContain('secret');
    }
  }
  // `received` isn't emptied between the passes of the loop: the first two requests come from the
  // page with the trusted origin, the last two from the page without one.
  expect(received.map(({ token }) => token)).toEqual(['secret', 'secret', undefined, undefined]);
  expect(JSON.stringify(toPageCodeResponse(await pageHttpClient.get(origin)))).not.toContain('secret');
});

test('lets page code upload picked files only, and blocks opening installation packages', async () => {
  const init = `
    const client = page => new (page.require('@pelloq-web/fss'))({ appName: 'a', appSecret: 'b', env: 'prd' });
    exports.send = function(path) { return client(this).upload({ file: { path } }).catch(e => e.message) };
    exports.open = function(fileName, filePath) {
      return client(this).download({ fileName, filePath }).catch(e => e.message);
    };`;
  const { runtime } = openPage({ actions: { init } });
  const path = `${cacheDirectory()}/picked.txt`;
  // The last path is in the same directory as the picked file below, so being in the cache
  // directory isn't enough for an upload.
  for (const path of ['/data/token', 'content://vantrelo.files/token', `${cacheDirectory()}/answers.db`]) {
    expect(await runtime.execAction('send', undefined, path)).toBe('文件不存在');
  }
  // The extension must be recognized with a trailing space, in capitals in the path alone, and in
  // encoded form: `%61` is the letter a, so the third name reads `a.apk` once it is decoded and
  // loses its slash.
  for (const names of [
    ['a.apk ', '/a'],
    ['a', '/a.APK'],
    ['a.%61/pk', '/a.pdf'],
  ]) {
    expect(await runtime.execAction('open', undefined, ...names)).toBe('不支持打开安装包');
  }
  // The refusals above must come before anything is sent, not from the server's answer.
  expect(received).toHaveLength(0);

  setFssServerUrl(origin);
  await writeTextFile(path, '报价单');
  // Passes on the path that marking returns. This upload shows that the refusals above aren't due
  // to uploads failing in general.
  await runtime.execAction('send', undefined, markPickedFileForUpload({ path }).path);
  expect(received[0]?.body).toContain('报价单');
});

test('blocks requests of page code to other URLs than web ones', async () => {
  // Asks through both ways that page code has to send requests, the page's `http` and the file
  // client. Each answer is reduced to whether something was read, so one failure doesn't hide the
  // other.
  const init = `exports.ask = function(url) {
    const Client = this.require('@pelloq-web/fss');
    const askFiles = async () => new Client({ appName: 'a', appSecret: 'b', env: 'custom', server: url }).waterMarking({});
    return Promise.all([this.http.get(url), askFiles()].map(answer => answer.then(() => '读到', () => '没有')));
  }`;
  const { runtime } = openPage({ actions: { init } });
  for (const url of ['~/Library/token', 'file:///data/token?http://a.example', 'data:text/plain,http://a.example']) {
    expect(await runtime.execAction('ask', undefined, url)).toEqual(['没有', '没有']);
  }
  expect(await runtime.execAction('ask', undefined, `${origin}/a`)).toEqual(['读到', '读到']);
});

test('sends objects with a `uri` as data, which phones would otherwise replace with the file', async () => {
  // The two bodies imitate a stream and a `Blob`, which an HTTP client may send without converting
  // them. The two forms hold the object as a field and in a list.
  const init = `exports.send = function(url) {
    const file = { uri: 'file:///data/token' };
    const headers = { 'Content-Type': 'multipart/form-data' };
    const bodies = [{ ...file, pipe() {} }, { ...file, [Symbol.toStringTag]: 'Blob' }];
    const forms = [{ file }, { 'files[]': [file] }];
    return Promise.all([...bodies.map(body => this.http.post(url, body)), ...forms.map(form => this.http.post(url, form, { headers }))]);
  }`;
  // The HTTP client recognizes React Native's `FormData` by the method `getParts`.
  Object.assign(FormData.prototype, { getParts: () => [] });
  const { runtime } = openPage({ actions: { init } });
  await runtime.execAction('send', undefined, origin);
  expect(received.map(({ body }) => body)).toEqual(
    Array(4).fill(expect.stringContaining('{"uri":"file:///data/token"}')),
  );
});

test('applies earlier state changes when the host connects, and drops changes after closing', () => {
  const runtime = new CodeConstructor();
  // `urlQuery` is left out when the changes are passed on. The others arrive one by one in their
  // order, so the later value of `a` wins.
  runtime.setState({ a: 1, urlQuery: 'no' });
  runtime.setState({ a: 2 });
  const written: Values[] = [];
  runtime.setContext({ setState: values => written.push(values as Values) });
  expect(written).toEqual([{ a: 1 }, { a: 2 }]);
  runtime.destory();
  runtime.setState({ a: 3 });
  expect(written).toHaveLength(2);
});

test('never returns shared prototypes for names that page code chooses', async () => {
  // `changing` reads as 'dayjs' at first and as '__proto__' after that, so checking a name and
  // then converting it again for the lookup would let it through. `path` does the same for paths,
  // with its own `split` that yields 'constructor'.
  const init = `
    const texts = ['dayjs', '__proto__'];
    const changing = { toString: () => texts.shift() };
    const path = { split: () => ({ pop() {}, some: () => false, [Symbol.iterator]: () => ['constructor'].values() }) };
    exports.reach = function() {
      const inherited = ['__defineGetter__', 'label.__lookupGetter__'].map(name => this.$('a').getValue(name));
      return [this.require(changing), this.$('a').getValue(path), ...inherited];
    };
    exports.fail = function() {
      const Client = this.require('@pelloq-web/fss');
      const client = new Client({ appName: 'a', appSecret: 'b', env: 'custom', server: this.args });
      return client.getPreviewUrl({ filePath: 'a.pdf' }).catch(failure => Object.keys(failure));
    };`;
  const { runtime } = openPage({ children: [node('a', { value: 1, label: {} })], actions: { init } });
  const reached = runtime.execAction('reach') as unknown[];
  expect(reached.filter(value => [Object, Object.prototype].includes(value as object))).toEqual([]);
  expect(reached.slice(2)).toEqual([undefined, undefined]);
  // Page code must not get the browser's request object, which the original error contains.
  expect(await runtime.execAction('fail', { args: `${origin}/fails` })).toEqual(['name', 'code', 'response']);
});

test('changes nothing in the app or other pages when a page tries to change everything it can reach', async () => {
  // Has to run before the page opens, since it is the state against which changes are found later.
  const findChanges = watchBuiltIns(CodeConstructor, pageHttpClient, FssClient, FssError);
  const { runtime } = openPage({ children: [node('a', { value: 1 })], actions: { init: 'exports.a = () => 1' } });
  const text = `function() {
    const props = this.$('a').getValue([''])[''];
    props.list = Array;
    return [this.$('a').getValue('list.prototype'), (${sandboxProbeCode}).call(this)];
  }`;
  const found = await runWithoutTimeLimit(() => runtime.runFuncCode(text));
  // The names show that the probe did reach these functions and classes. Without this, an empty
  // list of changes could also mean that it reached nothing.
  expect(found).toEqual([undefined, expect.arrayContaining(['push', 'setState', 'PageFssClient', 'PageDecimal'])]);
  expect(findChanges()).toEqual([]);
  const other =
    "this.require('dayjs')('1970-06-01').add(1, 'year').year() + this.require('decimal.js')(1).plus(1).toFixed(1)";
  // 1970 plus one year is 1971, and 1 plus 1 with one decimal is '2.0'; joined as text they give
  // '19712.0'. This also fails if the probe has broken either library for a page that opens later.
  expect(openPage({}).runtime.runVarCode(other)).toBe('19712.0');
});

test('lets page code call the operations of elements, but only returns data', async () => {
  const { runtime, util } = openPage({});
  const rows: number[] = [];
  // One operation for each kind of result: plain data, a promise of data, and an object of the app
  // that page code must not get.
  const operations = {
    add: (row: number) => ({ count: rows.push(row) }),
    load: async () => rows,
    find: () => runtime,
  };
  util.mountEle(node('table'), { current: operations });
  // May only affect what the page sees. The next line fails if it removes the operation from the
  // element itself.
  runtime.runVarCode('this.getEleHook("table").add = null');
  expect(runtime.runVarCode('this.getEleHook("table").add(2)')).toEqual({ count: 1 });
  expect(await runtime.runVarCode('this.getEleHook("table").load()')).toEqual([2]);
  expect(runtime.runVarCode('this.getEleHook("table").find()')).toBeUndefined();
});

test('never reads or changes shared prototypes through ids and paths of a schema', () => {
  const { runtime, util } = openPage({ children: [node('constructor'), node('__proto__')] });
  for (const id of ['constructor', '__proto__']) {
    for (const path of ['prototype', 'constructor', '__proto__.x', 'assign']) {
      expect(runtime._$(id)?.getValue(path)).toBeUndefined();
      // Written without care, `state.__proto__.assign` would add `assign` to every object of the
      // app. The checks at the end look for this and for `x`.
      util.setState(node('x', { value: expression(`state.${id}.${path}`) }), { value: 'polluted' });
    }
  }
  expect(runtime.require('constructor')).toBeUndefined();
  // Puts a shared built-in into the state, so that the next write would replace `Math.max` for the
  // whole app if it followed the reference.
  runtime.runVarCode('this.setState({ numbers: Math })');
  util.setState(node('x', { value: expression('state.numbers.max') }), { value: 'polluted' });
  expect(Math.max(1, 2)).toBe(2);
  expect({}).not.toHaveProperty('x');
  expect(Object.prototype).not.toHaveProperty('assign');
});

test('stores fields with names like "constructor" as data', () => {
  const field = node('contractor', { value: expression('state.bill.constructor') });
  const { util } = openPage(
    { dataSource: { list: [{ type: 'variable', name: 'bill', value: '{ name: "合同" }' }] } },
    { props: { bill: { constructor: '甲方' } } },
  );
  const read = (text: string) => util.runCode(expression(text));
  util.setState(field, { value: '三局' });
  expect(util.getValue(field, 'value')).toBe('三局');
  // The field is an own key of the bill, so it is listed after `name`: '合同,三局', followed by '甲方'
  // from the props.
  expect(read('Object.keys(state.bill).map(k => state.bill[k]).join() + props.bill.constructor')).toBe('合同,三局甲方');
  // Nothing is stored under `constructor` yet. The write must create plain data there instead of
  // following the inherited `constructor` to `Object`.
  util.setState(node('x', { value: expression('state.constructor.prototype') }), { value: 1 });
  expect(read('state.constructor')).toEqual({ prototype: 1 });
});

test("stops a page's timers when it closes, and protects the app's timers", async () => {
  const ticks: string[] = [];
  const timer = setTimeout(() => ticks.push('app'), 500);
  const { runtime } = openPage({}, { props: { tick: (name: string) => ticks.push(name) } });
  // The page tries to clear the app's timer by guessing ids and by using the timer itself. Its own
  // timers must still work: one is cleared before it runs, one passes an argument, and one
  // repeats.
  runtime.runVarCode(`(() => {
    for (let id = 0; id < 10000; id++) clearTimeout(id), clearInterval(id);
    clearTimeout(this.props.timer);
    clearTimeout(setTimeout(() => this.props.tick('stopped'), 0));
    setTimeout((...names) => names.forEach(this.props.tick), 0, 'page');
    const { tick } = this.props;
    setInterval(() => tick('again'), 20);
  })()`);
  await until(() => ticks.includes('again'));
  runtime.destory();
  runtime.runVarCode('setTimeout(() => props.tick("late"), 0)');
  ticks.splice(0);
  // The interval would add 'again' within about 20 ms, long before the app's timer is due. Finding
  // only 'app' shows that the interval has stopped, that 'late' never started, and that the app's
  // timer survived.
  await until(() => ticks.length);
  expect(ticks).toEqual(['app']);
  clearTimeout(timer);
});

test('completes pending requests of a closed page, but blocks new requests, state changes and messages', async () => {
  // After the first response, `go` would send another request, and so on without end if closing
  // didn't stop it. The action returns the page object so that the test can use it after closing.
  const init = `
    exports.save = function() {
      const page = this;
      const go = path => page.http.post(page.props.origin + path, { n: 1 }).then(() => {
        page.custom.ok('已保存');
        page.setState({ saved: true });
        go('/again');
      });
      go('/save?delay=50');
      page.reloadData('bill');
      return page;
    };`;
  const options = {
    url: `${origin}/bill?delay=50`,
    manual: true,
    didRequest: 'function() { this.custom.ok("已读取") }',
  };
  const search = http('found', { url: `${origin}/search`, manual: true });
  const { runtime, util, shown, common } = openPage(
    { actions: { init }, dataSource: { list: [http('bill', options), search] } },
    { props: { origin } },
  );
  const page = runtime.execAction('save') as PageCodeContext;
  // Starts a search that is still waiting to be sent when the page closes, so it must not reach
  // the server.
  util.execData(node('word', { onData: { events: [{ value: 'state.found' }] } }));
  runtime.destory();
  expect(() => page.custom.ok('晚了')).toThrow('closed');
  expect(() => page.setState({ late: true })).toThrow('closed');
  expect(() => page.reloadData('bill')).toThrow('closed');
  expect(() => page.http.get(`${origin}/late`)).toThrow('closed');
  await until(() => received.length === 2);
  // Leaves time for both delayed responses, and for the waiting search and `/again` to show up if
  // they were sent after all.
  await new Promise(resolve => setTimeout(resolve, 600));
  // Sorted because the two requests may arrive in either order.
  expect(received.map(({ url, body }) => [url, body]).sort()).toEqual([
    ['/bill?delay=50', ''],
    ['/save?delay=50', '{"n":1}'],
  ]);
  expect([shown, common()]).toEqual([[], {}]);
});

test('stops endless code with a message, and keeps the page working', async () => {
  const label = node('a', { label: expression('1 + 1') });
  // `follow` creates an endless chain of promises that only calls the app's `setState`, and no function of the page.
  const init = `
    exports.wait = function() { while (!this.state.done) this.$("a").getValue("label") };
    exports.follow = async function() {
      const found = Object.entries(this).find(([name]) => name === 'setState');
      found[0] = 'then';
      this.setState(Object.fromEntries([found]));
      await this.$('b').getValue();
    };`;
  // The value of `b` is the whole state. Once `follow` has stored `setState` there as `then`,
  // `await` takes the state for a promise and calls it with a callback. `setState` calls that
  // callback with the state, which starts the same again.
  const state = node('b', { value: expression('state') });
  const { runtime, util, shown } = openPage({ children: [label, state], actions: { init } });
  runtime.execAction('wait');
  expect(shown).toEqual(['页面运行时间过长，部分操作已停止']);
  expect(util.getValue(label, 'label')).toBe(2);
  await new Promise(resolve => setTimeout(resolve));
  runtime.execAction('follow');
  // The endless part runs in promise callbacks after `execAction` has returned, so the second
  // message can't be checked right away.
  await until(() => shown.length === 2);
});

test("makes a page's functions throw after it has closed", () => {
  const kept: (() => unknown)[] = [];
  const { runtime } = openPage({}, { props: { keep: (run: () => unknown) => kept.push(run) } });
  runtime.runVarCode('props.keep(() => 1)');
  expect(kept[0]()).toBe(1);
  runtime.destory();
  expect(kept[0]).toThrow();
});

test('hides members that a page adds to its functions from other pages', () => {
  const text = '[this.setState, this.custom.ok, this.http.get, this.require("dayjs")]';
  // If the pages shared these functions, the second page would read 1 four times.
  new CodeConstructor().runVarCode(`${text}.forEach(given => { given.note = 1 })`);
  expect(new CodeConstructor().runVarCode(`${text}.map(given => given.note)`)).toEqual(Array(4).fill(undefined));
});

test('applies changes of built-ins to all code of the page, but not to other pages', () => {
  const init = "Date.prototype.Format = function() { return '第' + this.getDate() + '天' }; exports.a = () => 1";
  const [{ util }, other] = [openPage({ actions: { init } }), openPage({})];
  const text = 'new Date(2024, 1, 9).Format()';
  // Months count from 0, so this is 9 February and `getDate` returns 9. Expressions and compiled
  // functions must both see the method that the action code has added.
  expect(util.runCode(expression(text))).toBe('第9天');
  expect(util.compile('function', `() => ${text}`)(undefined)).toBe('第9天');
  // The method doesn't exist on this page, so the expression throws and its value is undefined.
  expect(other.util.runCode(expression(text))).toBeUndefined();
  expect(new Date()).not.toHaveProperty('Format');
});

test('reads the values of a long page much faster the second time', () => {
  const { util } = openPage({ actions: { init: 'exports.a = () => 1; exports.b = () => 2' } });
  // Mixes plain text, text that is also valid code, text with a space, and expressions. Each
  // contains its index, so the first pass can't reuse the work of an earlier element.
  const nodes = Array.from({ length: 2000 }, (_, index) => {
    const labels = [`名称${index}`, `1+${index}`, `项目 ${index}`, expression(`state.form${index}`)];
    return node(`n${index}`, { label: labels[index % 4] });
  });
  const readAll = () => {
    const start = performance.now();
    for (const each of nodes) util.getValue(each, 'label');
    return performance.now() - start;
  };
  // Must be the first read of these elements, as it is the measure for a pass that can't use
  // anything kept from before.
  const first = readAll();
  // Compares the fastest of several runs, since other tests may use the processor at the same time.
  const times = Array.from({ length: 20 }, readAll);
  expect(Math.min(...times)).toBeLessThan(first / 5);
});
