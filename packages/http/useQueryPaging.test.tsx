import { InSight } from '@pelloq/hooks';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PageData, ResponseEnvelope } from './envelope';
import { recordPages } from './recordPages';
import { createTestNetwork, type TestRequest } from './testing';
import type { QueryPagingOptions } from './usePaging';
import { useQueryPaging } from './useQueryPaging';
import { announceWrite } from './writes';

type Options = QueryPagingOptions<number, ResponseEnvelope<PageData<number>>>;

function draw(options: Options = {}, reactStrictMode = false) {
  const network = createTestNetwork();
  const Network = network.wrapper;
  let isInSight = true;
  const view = renderHook(
    ({ status }) =>
      // An `option` written while drawing, as screens do.
      useQueryPaging<number>(
        { url: '/list', method: 'POST', option: { data: { param: { status } } } },
        { ...recordPages<number>(), ...options },
      ),
    {
      wrapper: ({ children }) => (
        <Network>
          <InSight when={isInSight}>{children}</InSight>
        </Network>
      ),
      initialProps: { status: 'A' },
      reactStrictMode,
    },
  );
  const { requests } = network;
  const answerWith = async (index: number, body: object, status?: number) => {
    await waitFor(() => expect(requests.length).toBeGreaterThan(index));
    await act(async () => requests[index].answer(body, status));
  };
  const answer = (index: number, records: number[], totalCount = 100) =>
    answerWith(index, { data: { records, totalCount } });
  const fail = (index: number) => answerWith(index, {}, 500);
  const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));
  const leaveAndComeBack = async (status: string) => {
    for (const isBack of [false, true]) {
      isInSight = isBack;
      view.rerender({ status });
      await settle();
    }
  };
  return { ...network, ...view, answerWith, answer, fail, settle, leaveAndComeBack };
}

const getPageNumbers = (requests: TestRequest[]) => requests.map(({ body }) => (body as { pageNum: number }).pageNum);

test.each([false, true])('an idle list sends exactly one request (drawn twice: %s)', async strict => {
  const { result, requests, rerender, answer, settle } = draw({}, strict);
  await answer(0, [1, 2]);
  rerender({ status: 'A' });
  await settle();
  expect(requests.map(request => request.body)).toEqual([{ param: { status: 'A' }, pageNum: 1, pageSize: 20 }]);
  expect(result.current).toMatchObject({ data: [1, 2], called: true, isNoMore: false, refreshing: false });
});

test('a lazy list waits for a change or a refresh', async () => {
  const { result, requests, rerender, settle } = draw({ lazy: true }, true);
  act(announceWrite);
  await settle();
  expect(requests).toHaveLength(0);
  expect(result.current).toMatchObject({ called: false, isNoMore: true, refreshing: false });
  rerender({ status: 'B' });
  await waitFor(() => expect(requests).toHaveLength(1));
  act(() => void result.current.refresh());
  await waitFor(() => expect(requests).toHaveLength(2));
});

test('further pages are appended, one at a time, until there are no more', async () => {
  const { result, requests, answer, fail, settle } = draw();
  await answer(0, [1, 2], 3);
  act(() => {
    result.current.load();
    result.current.load();
  });
  expect(result.current.loading).toBe(true);
  await fail(1);
  expect(result.current).toMatchObject({ data: [1, 2], loading: false, isLoadError: expect.any(Error) });

  act(() => void result.current.load());
  await answer(2, [3], 3);
  expect(result.current).toMatchObject({ data: [1, 2, 3], pageIndex: 2, isLoadError: null, isNoMore: true });
  act(() => void result.current.load());
  await settle();
  expect(requests.map(request => request.body)).toMatchObject([{ pageNum: 1 }, { pageNum: 2 }, { pageNum: 2 }]);
});

test.each(['answer', 'fail'] as const)('filter A slow, then B quick: B stays when A comes to %s', async outcome => {
  const onError = jest.fn();
  const { result, rerender, answer, fail } = draw({ onError });
  rerender({ status: 'B' });
  await answer(1, [20]);
  await (outcome === 'answer' ? answer(0, [10]) : fail(0));
  expect(result.current).toMatchObject({ data: [20], isRefreshError: null, refreshing: false });
  expect(onError).not.toHaveBeenCalled();
});

test('a refresh voids a further page under way', async () => {
  const { result, answer } = draw();
  await answer(0, [1]);
  act(() => void result.current.load());
  act(() => void result.current.refresh());
  expect(result.current).toMatchObject({ loading: false, refreshing: true });
  await answer(2, [10]);
  await answer(1, [2]);
  expect(result.current).toMatchObject({ data: [10], pageIndex: 1, loading: false });
});

test('a failed refresh empties the list, which then only a refresh fills', async () => {
  const { result, requests, answer, fail, settle } = draw();
  await answer(0, [1]);
  act(() => void result.current.refresh());
  await fail(1);
  expect(result.current).toMatchObject({ data: [], isRefreshError: expect.any(Error), refreshing: false });
  act(() => void result.current.load());
  await settle();
  expect(requests).toHaveLength(2);
  act(() => void result.current.refresh());
  await answer(2, [1]);
  expect(result.current).toMatchObject({ data: [1], isRefreshError: null });
});

test('after a write a list has as many pages as before, and the one that was under way; a failure takes none', async () => {
  const { result, requests, answer, fail } = draw();
  await answer(0, [1, 2]);
  act(() => void result.current.load());
  await answer(1, [3, 4]);

  act(announceWrite);
  await answer(3, [14]);
  expect(result.current).toMatchObject({ data: [1, 2, 3, 4], refreshing: true });
  await answer(2, [11, 12]);
  expect(result.current).toMatchObject({ data: [11, 12, 14], pageIndex: 2, refreshing: false });

  act(() => void result.current.renew());
  act(() => void result.current.renew());
  await fail(6);
  expect(result.current).toMatchObject({ data: [11, 12, 14], isRefreshError: expect.any(Error), refreshing: false });
  act(() => void result.current.load());
  await answer(8, [5]);
  expect(result.current).toMatchObject({ data: [11, 12, 14, 5], isRefreshError: null });

  act(() => void result.current.load());
  act(announceWrite);
  for (const page of [10, 11, 12]) await answer(page, [page]);
  expect(result.current).toMatchObject({ data: [10, 11, 12], loading: false });
  expect(getPageNumbers(requests)).toEqual([1, 2, 1, 2, 1, 2, 1, 2, 3, 4, 1, 2, 3]);
});

test('without a write, a reload on return requests one page at a time, and any other load cancels it', async () => {
  const { result, requests, answer, settle, leaveAndComeBack } = draw({ onFocus: true });
  await answer(0, [1]);
  act(() => void result.current.load());
  await answer(1, [2]);

  await leaveAndComeBack('A');
  await answer(2, [11]);
  expect(result.current).toMatchObject({ data: [1, 2], refreshing: false });
  await answer(3, [12]);
  expect(result.current.data).toEqual([11, 12]);

  await leaveAndComeBack('A');
  act(() => void result.current.load());
  await answer(5, [13]);
  await answer(4, [21]);
  await settle();
  expect(result.current.data).toEqual([11, 12, 13]);
  expect(getPageNumbers(requests)).toEqual([1, 2, 1, 2, 1, 3]);

  // A page that the user is waiting for isn't cancelled in turn.
  act(() => void result.current.load());
  await leaveAndComeBack('A');
  await answer(6, [14]);
  expect(result.current.data).toEqual([11, 12, 13, 14]);
  expect(requests).toHaveLength(7);
});

test('rows are outdated by another query and by a write, until an answer comes that was asked for later', async () => {
  const { result, requests, rerender, answer, fail, leaveAndComeBack } = draw();
  await answer(0, [1]);
  expect(result.current.isOutdated).toBe(false);
  rerender({ status: 'B' });
  expect(result.current).toMatchObject({ data: [1], isOutdated: true });
  await answer(1, [2]);
  expect(result.current).toMatchObject({ data: [2], isOutdated: false });

  act(announceWrite);
  await fail(2);
  expect(result.current).toMatchObject({ data: [2], isOutdated: true });
  act(() => void result.current.refresh());
  act(announceWrite);
  await answer(3, [2]);
  expect(result.current.isOutdated).toBe(true);
  await answer(4, [3]);
  expect(result.current).toMatchObject({ data: [3], isOutdated: false });

  await leaveAndComeBack('B');
  expect(requests).toHaveLength(5);
  act(announceWrite);
  await fail(5);
  await leaveAndComeBack('B');
  await answer(6, [4]);
  expect(result.current).toMatchObject({ data: [4], isOutdated: false });
});

test('coming back, nobody is told that rows which he knows of no change in failed to load anew', async () => {
  const { result, answer, fail, leaveAndComeBack } = draw({ onFocus: true });
  const failure = { isRefreshError: expect.any(Error), refreshing: false };
  await leaveAndComeBack('A');
  await fail(1);
  expect(result.current).toMatchObject(failure);
  await leaveAndComeBack('A');
  await answer(2, [1]);

  await leaveAndComeBack('A');
  await fail(3);
  expect(result.current).toMatchObject({ data: [1], isRefreshError: null, refreshing: false });
  act(announceWrite);
  await fail(4);
  expect(result.current).toMatchObject({ data: [1], ...failure });
});

test('renewed while other rows are asked for, a list keeps none of the old ones, nor their pages', async () => {
  const { result, requests, rerender, answer, fail, settle } = draw();
  await answer(0, [1]);
  act(() => void result.current.load());
  await answer(1, [2]);
  rerender({ status: 'B' });
  act(() => void result.current.renew());
  await fail(3);
  expect(result.current).toMatchObject({ data: [], isRefreshError: expect.any(Error) });
  await settle();
  expect(requests).toHaveLength(4);
});

test.each([
  { data: null },
  { data: {} },
  { data: { totalCount: 2 } },
  { data: { records: {}, totalCount: 2 } },
  { data: { records: null, totalCount: null } },
  { data: { records: [], totalCount: 3 } },
])('%j has no rows and ends the list, as its first page and as a later one that has emptied', async body => {
  const { result, requests, answerWith, answer, settle } = draw();
  await answerWith(0, body);
  expect(result.current).toMatchObject({ data: [], called: true, isRefreshError: null, isNoMore: true });

  act(() => void result.current.refresh());
  await answer(1, [1, 2], 3);
  act(() => void result.current.load());
  await answer(2, [3], 3);
  act(announceWrite);
  await answer(3, [1, 2], 2);
  await answerWith(4, body);
  const left = { data: [1, 2], total: 2, isOutdated: false, isRefreshError: null, isNoMore: true };
  expect(result.current).toMatchObject(left);

  act(() => void result.current.refresh());
  await answer(5, [1, 2], 3);
  act(() => void result.current.load());
  await answerWith(6, body);
  act(() => void result.current.load());
  await settle();
  expect(result.current).toMatchObject({ ...left, total: 3 });
  expect(requests).toHaveLength(7);
});

test.each([
  { page: { list: [1], total: 1 }, isNoMore: true },
  { page: { list: [1], total: 2 }, isNoMore: false },
  { page: { list: [1], total: 1, isLastPage: false }, isNoMore: false },
  { page: { list: [1], total: 2, isLastPage: true }, isNoMore: true },
  { page: { list: [], total: 0 }, isNoMore: true },
  { page: { list: [1], total: -1 }, isNoMore: false },
  { page: { list: [1] }, isNoMore: true },
  { page: { list: null, total: null }, isNoMore: true },
])('after $page there is no more: $isNoMore', async ({ page, isNoMore }) => {
  const { result, answer } = draw({ mapPagingResult: () => page });
  await answer(0, []);
  expect(result.current.isNoMore).toBe(isNoMore);
});

test.each([
  { given: { pageIndex: 0, pageSize: 10 }, sent: { pageNum: 1, pageSize: 20 } },
  { given: { pageIndex: 2.5, pageSize: 50 }, sent: { pageNum: 1, pageSize: 50 } },
  { given: { pageIndex: 3, pageSize: 20.5 }, sent: { pageNum: 3, pageSize: 20 } },
])('asks for $sent when given $given', async ({ given, sent }) => {
  const { requests } = draw(given);
  await waitFor(() => expect(requests[0]?.body).toMatchObject(sent));
});
