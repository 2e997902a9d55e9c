/*
 * Runs the tender page of the Tandrel app against a fake network, and checks how replies to a sign
 * request are read. The page tests share `open`, which renders the page and returns a function
 * that answers requests in rounds until none are left. The reply tests skip the page and call the
 * data hook directly, turning each result into a string that can be compared.
 */
import { ApplicationContext, type ApplicationValue } from '@pelloq/application';
import { createTestNetwork } from '@pelloq/http/testing';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import type { TenderItem } from '../routes';
import { TenderDetail } from './TenderDetail';
import { useTenderDetailData } from './useTenderDetailData';

// Makes the page count as focused, as there is no navigator around it here.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const tender = {
  tenderName: '钢材采购',
  isSign: false,
  tenderContent: '<p>正文</p>',
  tenderEndDate: '2027-01-08 09:30:00',
};
/**
 * A step that has been reached but not finished, the state in which the page offers 请签收.
 */
const nodes = [{ nodeName: '招标公告', nodeCode: 10, arrive: true, success: false, releasTimeStamp: 1 }];

/**
 * The safe area provider renders its children only once it knows the insets, and nothing measures
 * them in this test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/** The page as the sibling app shows it. `answers` gives the data of each request by the end of its path. */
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

  const asked: string[] = [];
  return {
    asked,
    /** Answers what has been asked until nothing more comes. */
    async answer() {
      // A click can lead to its request only after other async work, so the first one is waited
      // for.
      await waitFor(() => expect(requests.length).toBeGreaterThan(0));
      while (requests.length > 0) {
        // `splice` empties the queue, so requests caused by these answers make up the next round.
        for (const { url, body, answer } of requests.splice(0)) {
          asked.push(body ? `${url} ${JSON.stringify(body)}` : url);
          const end = Object.keys(answers).find(path => url.split('?')[0].endsWith(path));
          await act(async () => answer({ success: end !== undefined, data: end && answers[end] }));
        }
      }
    },
  };
}

test('a tender without steps shows its announcement once it has been signed for', async () => {
  const answers = { isCollectTender: false, getTenderDetail: tender, signTenderNotice: true };
  // Its text ends up as `ip` in the body of the sign request.
  globalThis.fetch = async () => ({ ok: true, text: async () => '10.0.0.8' }) as Response;
  const { asked, answer } = open(2, 'development', answers);
  await answer();
  expect(asked).toHaveLength(2);
  expect(screen.getByText('未签收公告，暂无法查看')).toBeTruthy();

  // Changed before the click: `answers` is read at the moment of each reply, so the details loaded
  // after signing say that it is signed.
  answers.getTenderDetail = { ...tender, isSign: true };
  fireEvent.click(screen.getByText('签收'));
  await answer();
  expect(asked).toContain(
    '/api/hesper/v1/mobile/third/signTenderNotice {"bizTenderCode":"GC-1","dataSource":2,"tenderId":71,"ip":"10.0.0.8"}',
  );
  expect(await screen.findByTitle('正文')).toBeTruthy();
  expect(screen.queryByText('签收')).toBeNull();
});

test.each([
  ['development', '/api'],
  ['production', '/api/palvex/v1'],
])('in %s the older services lie under %s', async (env, prefix) => {
  // Source 1 makes the page show steps, and `tenderId` 71 is sent as `tenderSysNo`.
  const { asked, answer } = open(1, env, {
    isCollectTender: false,
    GetBidNodeSummary: nodes,
    checkSupplierEntryInfo: { isEntry: true },
    getTenderDetail: tender,
    SupplierSignAnnouncement: { success: true },
  });
  await answer();
  expect(asked).toContain(`${prefix}/tender/TenderApp/GetBidNodeSummary?tenderSysNo=71`);
  fireEvent.click(screen.getByText('请签收'));
  await answer();
  expect(asked).toContain(`${prefix}/tender/TenderApp/SupplierSignAnnouncement {"tenderSysNo":71}`);
  expect(screen.getByText('签收成功')).toBeTruthy();
});

const signed = 'signed';
const silent = '';
const why = '该标讯已截止，不能签收';
const unknown = '操作失败';

/** What the user is told of a sign-for that was answered like this. */
async function outcomeOf(reply: unknown) {
  const { requests, wrapper } = createTestNetwork();
  const item: TenderItem = { bizTenderCode: 'GC-1', dataSource: 'V2', tenderId: 'GC-1' };
  const { result } = renderHook(() => useTenderDetailData(item), { wrapper });
  // Both ends become a string: `signed` for success, otherwise the error's message. It isn't
  // awaited here, because the promise settles only after the reply below.
  const outcome = result.current.tobindSignTenderFile().then(
    () => signed,
    (failure: Error) => failure.message,
  );
  await waitFor(() => expect(requests).toHaveLength(1));
  requests[0].answer(reply);
  return outcome;
}

/**
 * Missing data falls back to the reason of the reply around it. true, 7 and empty containers count
 * as signed, while a text or a filled list does not. An object with `success` or `code` is read as
 * a reply of its own, so its own reason wins.
 */
const answers: [data: unknown, outcome: string][] = [
  [undefined, why],
  [null, why],
  [true, signed],
  [7, signed],
  [[], signed],
  [{}, signed],
  [false, silent],
  [0, silent],
  ['', silent],
  ['已处理', unknown],
  [[7], unknown],
  [{ success: true }, signed],
  [{ success: true, data: null }, signed],
  [{ success: true, data: { id: 7 } }, signed],
  [{ success: true, data: false }, silent],
  [{ success: true, data: { success: false, desc: '已撤回' } }, '已撤回'],
  [{ success: false, message: '已撤回' }, '已撤回'],
  [{ success: null, desc: '已撤回' }, '已撤回'],
  [{ success: null }, unknown],
  [{ code: 500, message: '已撤回' }, '已撤回'],
  [{ id: 7 }, unknown],
];

test.each(answers)('a reply that holds %j counts as "%s", unless it refuses outright', async (data, outcome) => {
  for (const envelope of [{ success: true }, { success: null }, {}]) {
    expect(await outcomeOf({ ...envelope, desc: why, data })).toBe(outcome);
  }
  // An outright refusal beats any `data` in the table: even true gives the outer reason, here
  // under `message` instead of `desc`.
  for (const refusal of [{ success: false }, { code: 500 }]) {
    expect(await outcomeOf({ ...refusal, message: why, data })).toBe(why);
  }
});

// Replies without data and without a usable reason end in the general text; 操作成功 describes a
// success and isn't shown as the reason of a failure.
test.each([{}, '', { success: true }, { success: true, desc: '操作成功' }, { success: false }])(
  'a reply of %j gives no reason',
  async reply => {
    expect(await outcomeOf(reply)).toBe(unknown);
  },
);
