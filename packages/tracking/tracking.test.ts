/*
 * Follows events from their classes through the core to a mocked `fetch` and the recorded Umeng
 * calls, and also checks start options and page changes. Some tests start tracking through
 * `TrackManager`; the last one puts a stub into `trackingCoreRef` to see events before the core
 * adds its fields. The shared fields, the core and the recorded calls outlive a test, so
 * `beforeEach` resets them.
 */
import { BusinessEvent, ClickEvent, CommonEvent, NetworkEvent, PageEvent, type TrackEvent } from './events';
import { trackingCoreRef } from './events/trackingCoreRef';
import { type StartOptions, TrackManager } from './for-hosts/manager';
import { getTrackedPage, trackPageChange } from './for-hosts/navigation/pageTracking';

const options: StartOptions = {
  url: 'https://gateway.example/file-stream',
  httpHeader: { apikey: 'key', 'Content-Type': 'plain/text' },
  apikey: 'key',
  env: 'pre',
  gateways: { qa: 'http://qa.example', stg: 'https://stg.example', prd: 'https://prd.example' },
  module: 'shell',
  userType: 'supplier',
};

/**
 * Has to return a promise, since `LogSender` calls `catch` on the result.
 */
const upload = jest.fn<Promise<object>, [string, { headers: object; body: string }]>(async () => ({}));
const uploaded = () => upload.mock.calls.map(([, { body }]) => JSON.parse(body));
const sentToUmeng = () => window.phone?.calls.filter(call => call.operation === 'eventWithParameters') ?? [];

beforeEach(() => {
  CommonEvent.event = {};
  // Ends the lifecycle listener of a core left by the previous test, which could otherwise upload
  // during the next one. The call is optional because a stub may have no `close`.
  trackingCoreRef.core?.close?.();
  trackingCoreRef.core = undefined;
  Object.assign(globalThis, { fetch: upload });
  jest.spyOn(console, 'debug').mockImplementation(() => {});
  upload.mockClear();
  window.phone?.calls.splice(0);
});

/**
 * The adapter starts in a timer and then awaits the device data. This wait lets both finish, so
 * that the queue has been sent.
 */
const settle = () => new Promise(resolve => setTimeout(resolve, 20));

test('drops events until tracking has started, but remembers the current page', () => {
  new BusinessEvent('ev_business_start', '业务启动').setProperties({ business: '订单' }).send();
  PageEvent.onChangeEvent('首页', '消息').send();
  // The page is kept in `CommonEvent.event`, not in the core, so it is known although no core
  // exists.
  expect(new ClickEvent('ev').record.page).toBe('消息');
  expect(upload).not.toHaveBeenCalled();
});

test("queues events during the start, then sends them to the environment's endpoint and to Umeng", async () => {
  await TrackManager.manager.init(options);
  // The user is added on delivery, so a login during the start still applies to queued events.
  TrackManager.manager.session?.login('u7');
  new BusinessEvent('ev_long', '长', '首页').setProperties({ id: 7, text: '字'.repeat(300) }).send();
  new NetworkEvent('ev_net', '请求').send();
  expect(upload).not.toHaveBeenCalled();
  await settle();

  const [url, { headers }] = upload.mock.calls[0];
  // 'pre' is an alias that leads to the `stg` gateway; the `url` option has no influence.
  expect(url).toBe('https://stg.example/api/infra/trisk/v1/buried-point/logs/add/file-stream');
  expect(headers).toEqual({ 'Content-Type': 'plain/text', apikey: 'key' });
  expect(uploaded().map(event => event.eventKey)).toEqual(['ev_app_app_start', 'ev_long', 'ev_net']);
  expect(uploaded()[1]).toMatchObject({
    userId: 'u7',
    platformProperties: { platform: 'android' },
    properties: { module: 'shell', id: 7, desc: '长', location: '首页' },
  });

  // 'ev_net' is missing because network events don't go to Umeng.
  expect(sentToUmeng().map(({ args }) => args[0])).toEqual(['ev_app_app_start', 'ev_long']);
  // `id` is a reserved name and gets a prefix. The text has 300 characters, 302 with its quotes,
  // and exceeds the limit of 200.
  expect(sentToUmeng()[1].args[1]).toMatchObject({
    $$id: '7',
    desc: '"长"',
    text: '事件属性集合map中value长度超过限制:',
  });
});

test('replaces the running tracking when it is started again', async () => {
  await TrackManager.manager.init(options);
  await TrackManager.manager.init(options);
  await settle();
  // Discards the uploads made while starting, so only those of the lifecycle change are compared.
  upload.mockClear();
  window.phone?.background(0);
  // If the first core were still listening, each key would appear twice.
  expect(uploaded().map(event => event.eventKey)).toEqual(['ev_app_app_background', 'ev_app_app_foreground']);
});

test.each<[string, object]>([
  ['url 都必须以 file-stream 结尾, tracker 升级后更改的', { url: 'https://gateway.example' }],
  ['httpHeader 中必须包含 apikey', { httpHeader: {} }],
  [
    'httpHeader 中必须包含 Content-Type, 且为 plain/text',
    { httpHeader: { apikey: 'key', 'Content-Type': 'text/plain' } },
  ],
  ['dispatch 必须是数组', { dispatch: {} }],
  ['dispatch 必须是包含keys的数组,表示这些事件上报到对应的URL', { dispatch: [{ ...options, keys: undefined }] }],
])('shows an alert and rejects invalid options: %s', async (message, wrong) => {
  await expect(TrackManager.manager.init({ ...options, ...wrong })).rejects.toThrow(message);
  expect(document.querySelector('dialog')?.textContent).toContain(message);
  // `querySelector` returns the first match, so a dialog left open could be read by the next case.
  document.querySelector<HTMLButtonElement>('dialog button')?.click();
  expect(TrackManager.manager.harrowel).toBeUndefined();
});

test.each([
  { given: {}, business: '招标', location: '列表' },
  { given: { business: '合同', location: '弹窗' }, business: '合同', location: '弹窗' },
])('prefers the properties of the event to the common ones: $business', ({ given, business, location }) => {
  CommonEvent.event = { pageBusiness: '招标', commonProperties: { channel: 'x' } };
  // The second call replaces the first, so `lost` must not appear in the result. With an empty
  // `given`, the business comes from `pageBusiness` and the location from the constructor.
  const event = new BusinessEvent('ev', '名称', '列表').setProperties({ lost: 1 }).setProperties(given);
  event.send();
  expect(event.record.properties).toEqual({ channel: 'x', business, desc: '名称', location });
});

test('sends the events of a page change in order, without personal data', () => {
  const sent: TrackEvent[] = [];
  trackingCoreRef.core = { send: (event: TrackEvent) => sent.push(event), pageChange: jest.fn() } as never;
  const names = { OrderList: { zhName: '订单列表', business: '订单' }, contract: { zhName: '合同' } };
  const list = getTrackedPage({ name: 'OrderList' }, names);
  // Only `moduleName` is on the list of tracked parameters. It also selects the 'contract' entry
  // in `names`.
  const params = { moduleName: 'contract', realName: '陈立新', idCard: '420106199001011234' };
  const contract = getTrackedPage({ name: 'LudmerContainer', params }, names);
  const onPageEnd = jest.fn();

  trackPageChange(undefined, list, onPageEnd);
  // The first page has no predecessor, so there is no end or pause event.
  expect(sent.map(event => event.eventKey)).toEqual(['event_page_start', 'event_page_change', 'event_page_resume']);
  expect(onPageEnd).not.toHaveBeenCalled();

  // Empties the array in place, because the stub keeps pushing to this same one.
  sent.length = 0;
  trackPageChange(list, contract, onPageEnd);
  // 'contract' has no business of its own, so its key is used. Only the end event is created
  // before the switch.
  expect(sent.map(event => [event.eventKey, event.properties?.business])).toEqual([
    ['event_page_end', '订单'],
    ['event_page_pause', 'contract'],
    ['event_page_start', 'contract'],
    ['event_page_change', 'contract'],
    ['event_page_resume', 'contract'],
  ]);
  expect(JSON.stringify(sent)).not.toMatch(/陈立新|420106/);
  expect(sent[3]).toMatchObject({ sourcePage: '订单列表', targetPage: '合同', page: '合同' });
  expect(onPageEnd.mock.calls).toEqual([['订单列表']]);
});
