/*
 * Tests the detail page and the requests behind it against a simulated network. The first two
 * tests render the whole page through `open` and call its `answer` after each step that sends
 * requests, because the screen shows the result only once these are settled. The remaining tests
 * skip the page and call the hook through `getOutcome`, to pin down which responses count as a
 * saved acknowledgement.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { TenderItem } from '../routes';
import { TenderDetail } from './TenderDetail';
import { useTenderDetailData } from './useTenderDetailData';

// The page is rendered without a navigator, from which the real hook would read the focus.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const tender = {
  tenderName: '钢材采购',
  isSign: false,
  tenderContent: '<p>正文</p>',
  tenderEndDate: '2027-01-08 09:30:00',
};
/**
 * A step that has arrived but isn't completed, so the page offers a button to acknowledge it.
 */
const nodes = [{ nodeName: '招标公告', nodeCode: 10, arrive: true, success: false, releasTimeStamp: 1 }];

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * Renders a tender's page as in the Tandrel app. `answers` maps the end of a request's path to the data of its
 * response.
 */
function open(dataSource: number, env: string, answers: Record<string, unknown>) {
  const { requests, wrapper: Network } = createTestNetwork();
  const item: TenderItem = { bizTenderCode: 'GC-1', dataSource, tenderId: 71 };
  const application = {
    appName: 'tandrel',
    primaryColor: '#FF7700',
    config: { env, common: {} },
    userInfo: {},
    getKelbrinConfig: () => ({}),
  } as unknown as ApplicationValue;
  render(
    <ApplicationContext value={application}>
      <Network>
        <SafeAreaProvider initialMetrics={metrics}>
          <TenderDetail item={item} />
          <OverlayHost />
        </SafeAreaProvider>
      </Network>
    </ApplicationContext>,
  );

  const sentRequests: string[] = [];
  return {
    sentRequests,
    /** Responds to pending requests until no new ones are sent. */
    async answer() {
      // Nothing may have been sent yet, and the loop below would then end without answering
      // anything.
      await waitFor(() => expect(requests.length).toBeGreaterThan(0));
      while (requests.length > 0) {
        // Emptying the array first leaves it free for requests that an answer sets off, such as
        // the reload after an acknowledgement. The outer loop picks those up in its next round.
        for (const { url, body, respond: answer } of requests.splice(0)) {
          sentRequests.push(body ? `${url} ${JSON.stringify(body)}` : url);
          // GET requests carry their parameters in the URL, so the query string is cut off before
          // the ends are compared.
          const end = Object.keys(answers).find(path => url.split('?')[0].endsWith(path));
          // A path that `answers` doesn't list gets a failure without data.
          await act(async () => answer({ success: end !== undefined, data: end && answers[end] }));
        }
      }
    },
  };
}

test('shows the announcement of a tender without steps after the user has acknowledged it', async () => {
  const answers = { isCollectTender: false, getTenderDetail: tender, signTenderNotice: true };
  globalThis.fetch = async () => ({ ok: true, text: async () => '10.0.0.8' }) as Response;
  const { sentRequests, answer } = open(2, 'development', answers);
  await answer();
  // With data source 2, the page asks for the favorite state and the details, but not for steps.
  expect(sentRequests).toHaveLength(2);
  expect(screen.getByText('未签收公告，暂无法查看')).toBeTruthy();

  // `open` holds this same object, so the reload after the acknowledgement receives the changed
  // tender.
  answers.getTenderDetail = { ...tender, isSign: true };
  fireEvent.click(screen.getByText('签收'));
  await answer();
  expect(sentRequests).toContain(
    '/api/hesper/v1/mobile/third/signTenderNotice {"bizTenderCode":"GC-1","dataSource":2,"tenderId":71,"ip":"10.0.0.8"}',
  );
  expect(await screen.findByTitle('正文')).toBeTruthy();
  expect(screen.queryByText('签收')).toBeNull();
});

test.each([
  ['development', '/api'],
  ['production', '/api/palvex/v1'],
])('requests the older services in %s under %s', async (env, prefix) => {
  const { sentRequests, answer } = open(1, env, {
    isCollectTender: false,
    GetBidNodeSummary: nodes,
    checkSupplierEntryInfo: { isEntry: true },
    getTenderDetail: tender,
    SupplierSignAnnouncement: { success: true },
  });
  await answer();
  // The item has no `oldSysNo`, so its `tenderId` 71 is sent as `tenderSysNo`.
  expect(sentRequests).toContain(`${prefix}/tender/TenderApp/GetBidNodeSummary?tenderSysNo=71`);
  fireEvent.click(screen.getByText('请签收'));
  await answer();
  expect(sentRequests).toContain(`${prefix}/tender/TenderApp/SupplierSignAnnouncement {"tenderSysNo":71}`);
  expect(screen.getByText('签收成功')).toBeTruthy();
});

const signed = 'signed';
const noMessage = '';
const reason = '该标讯已截止，不能签收';
const defaultError = '操作失败';

/** Returns the message that the user sees when the request to acknowledge a tender file gets this response. */
async function getOutcome(response: unknown) {
  const { requests, wrapper } = createTestNetwork();
  const item: TenderItem = { bizTenderCode: 'GC-1', dataSource: 'V2', tenderId: 'GC-1' };
  const { result } = renderHook(() => useTenderDetailData(item), { wrapper });
  const outcome = result.current.tobindSignTenderFile().then(
    () => signed,
    (failure: Error) => failure.message,
  );
  await waitFor(() => expect(requests).toHaveLength(1));
  requests[0].respond(response);
  return outcome;
}

/**
 * Response data with the outcome it must lead to. A value without keys is judged by its
 * truthiness: 7 and {} pass, 0 doesn't. [7] has a key, so it is read as an envelope and fails for
 * want of a success flag. In a nested envelope the inner data decides, so { success: true, data:
 * false } fails despite its flag.
 */
const answers: [data: unknown, outcome: string][] = [
  [undefined, reason],
  [null, reason],
  [true, signed],
  [7, signed],
  [[], signed],
  [{}, signed],
  [false, noMessage],
  [0, noMessage],
  ['', noMessage],
  ['已处理', defaultError],
  [[7], defaultError],
  [{ success: true }, signed],
  [{ success: true, data: null }, signed],
  [{ success: true, data: { id: 7 } }, signed],
  [{ success: true, data: false }, noMessage],
  [{ success: true, data: { success: false, desc: '已撤回' } }, '已撤回'],
  [{ success: false, message: '已撤回' }, '已撤回'],
  [{ success: null, desc: '已撤回' }, '已撤回'],
  [{ success: null }, defaultError],
  [{ code: 500, message: '已撤回' }, '已撤回'],
  [{ id: 7 }, defaultError],
];

test.each(answers)(
  'treats response data of %j as "%s", unless the response itself reports a failure',
  async (data, outcome) => {
    for (const envelope of [{ success: true }, { success: null }, {}]) {
      expect(await getOutcome({ ...envelope, desc: reason, data })).toBe(outcome);
    }
    // An explicit failure outweighs the data: even `true` ends in the message of the envelope.
    for (const failure of [{ success: false }, { code: 500 }]) {
      expect(await getOutcome({ ...failure, message: reason, data })).toBe(reason);
    }
  },
);

// Responses without data. A `desc` of '操作成功' isn't shown as the reason for a failure, whereas the
// tests above expect another text in `desc` to be shown when data is missing.
test.each([{}, '', { success: true }, { success: true, desc: '操作成功' }, { success: false }])(
  'shows the default error for the response %j',
  async response => {
    expect(await getOutcome(response)).toBe(defaultError);
  },
);
