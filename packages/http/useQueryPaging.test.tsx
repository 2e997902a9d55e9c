/*
 * Checks which pages `useQueryPaging` requests, and which rows and flags it shows, when loads
 * overlap, fail or become outdated. `renderPaging` renders the hook with a filter, `status`, that
 * is part of the query, and returns helpers that answer requests by index. The index counts the
 * requests of the whole test in the order they were sent, including those of cancelled loads, so
 * one request more or less shifts all later numbers. Many tests answer out of order on purpose.
 */
import { VisibilityProvider } from '@pelloq/hooks';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PageData, ResponseEnvelope } from './envelope';
import { getRecordPagingOptions } from './getRecordPagingOptions';
import { createTestNetwork, type TestRequest } from './testing';
import type { QueryPagingOptions } from './usePaging';
import { useQueryPaging } from './useQueryPaging';
import { invalidateRecords } from './writes';

type Options = QueryPagingOptions<number, ResponseEnvelope<PageData<number>>>;

function renderPaging(options: Options = {}, reactStrictMode = false) {
  const network = createTestNetwork();
  const Network = network.wrapper;
  // The wrapper reads this variable on each render, so a change takes effect with the next
  // `rerender`.
  let isInSight = true;
  const view = renderHook(
    ({ status }) =>
      // Creates a new `option` on each render, as screens do.
      useQueryPaging<number>(
        { url: '/list', method: 'POST', option: { data: { param: { status } } } },
        { ...getRecordPagingOptions<number>(), ...options },
      ),
    {
      wrapper: ({ children }) => (
        <Network>
          <VisibilityProvider when={isInSight}>{children}</VisibilityProvider>
        </Network>
      ),
      initialProps: { status: 'A' },
      reactStrictMode,
    },
  );
  const { requests } = network;
  const respondWith = async (index: number, body: object, status?: number) => {
    await waitFor(() => expect(requests.length).toBeGreaterThan(index));
    await act(async () => requests[index].respond(body, status));
  };
  const respond = (index: number, records: number[], totalCount = 100) =>
    respondWith(index, { data: { records, totalCount } });
  const fail = (index: number) => respondWith(index, {}, 500);
  // Gives unwanted requests time to show up, which a test needs before it can claim that none was
  // sent.
  const settle = () => act(() => new Promise(resolve => setTimeout(resolve, 20)));
  // `status` should be the current one, since another one would change the query and cause a
  // refresh of its own.
  const leaveAndComeBack = async (status: string) => {
    for (const isBack of [false, true]) {
      isInSight = isBack;
      view.rerender({ status });
      await settle();
    }
  };
  return { ...network, ...view, respondWith, respond, fail, settle, leaveAndComeBack };
}

const getPageNumbers = (requests: TestRequest[]) => requests.map(({ body }) => (body as { pageNum: number }).pageNum);

test.each([false, true])('sends exactly one request on mount (strict mode: %s)', async strict => {
  const { result, requests, rerender, respond, settle } = renderPaging({}, strict);
  await respond(0, [1, 2]);
  // Creates a new but equal `option`. The query is compared as JSON, so this must not reload the
  // list.
  rerender({ status: 'A' });
  await settle();
  expect(requests.map(request => request.body)).toEqual([{ param: { status: 'A' }, pageNum: 1, pageSize: 20 }]);
  expect(result.current).toMatchObject({ data: [1, 2], called: true, isNoMore: false, refreshing: false });
});

test('with `lazy`, loads nothing until the query changes or `refresh` is called', async () => {
  const { result, requests, rerender, settle } = renderPaging({ lazy: true }, true);
  // A write reloads only lists that have started a load before, so this one stays empty.
  act(invalidateRecords);
  await settle();
  expect(requests).toHaveLength(0);
  expect(result.current).toMatchObject({ called: false, isNoMore: true, refreshing: false });
  rerender({ status: 'B' });
  await waitFor(() => expect(requests).toHaveLength(1));
  act(() => void result.current.refresh());
  await waitFor(() => expect(requests).toHaveLength(2));
});

test('appends one page at a time until the last one', async () => {
  const { result, requests, respond, fail, settle } = renderPaging();
  await respond(0, [1, 2], 3);
  // The second call comes before the next render, but `load` reads `loading` from a ref that the
  // first call has already updated, so it returns without a request.
  act(() => {
    result.current.load();
    result.current.load();
  });
  expect(result.current.loading).toBe(true);
  await fail(1);
  expect(result.current).toMatchObject({ data: [1, 2], loading: false, isLoadError: expect.any(Error) });

  // A failed load leaves `pageIndex` at 1, so the retry asks for page 2 again. With 3 of 3 rows
  // loaded, the call after it sends nothing.
  act(() => void result.current.load());
  await respond(2, [3], 3);
  expect(result.current).toMatchObject({ data: [1, 2, 3], pageIndex: 2, isLoadError: null, isNoMore: true });
  act(() => void result.current.load());
  await settle();
  expect(requests.map(request => request.body)).toMatchObject([{ pageNum: 1 }, { pageNum: 2 }, { pageNum: 2 }]);
});

test.each(['respond', 'fail'] as const)(
  'keeps the rows of the latest filter when an earlier one comes to %s',
  async outcome => {
    const onError = jest.fn();
    const { result, rerender, respond, fail } = renderPaging({ onError });
    rerender({ status: 'B' });
    // Request 1 belongs to filter B and is answered first. The load for A is no longer the latest
    // one, so its late result is dropped, and its error doesn't reach `onError` either.
    await respond(1, [20]);
    await (outcome === 'respond' ? respond(0, [10]) : fail(0));
    expect(result.current).toMatchObject({ data: [20], isRefreshError: null, refreshing: false });
    expect(onError).not.toHaveBeenCalled();
  },
);

test('cancels a pending further page on refresh', async () => {
  const { result, respond } = renderPaging();
  await respond(0, [1]);
  act(() => void result.current.load());
  act(() => void result.current.refresh());
  // Starting a load resets the flags of the one it replaces. Otherwise `loading` would stay true,
  // because a cancelled load no longer changes the state.
  expect(result.current).toMatchObject({ loading: false, refreshing: true });
  await respond(2, [10]);
  await respond(1, [2]);
  expect(result.current).toMatchObject({ data: [10], pageIndex: 1, loading: false });
});

test('empties the list after a failed refresh, until the next refresh', async () => {
  const { result, requests, respond, fail, settle } = renderPaging();
  await respond(0, [1]);
  act(() => void result.current.refresh());
  await fail(1);
  expect(result.current).toMatchObject({ data: [], isRefreshError: expect.any(Error), refreshing: false });
  // The failed refresh has removed `loadedFor`, without which `load` does nothing. Otherwise it
  // would append page 2 to an empty list.
  act(() => void result.current.load());
  await settle();
  expect(requests).toHaveLength(2);
  act(() => void result.current.refresh());
  await respond(2, [1]);
  expect(result.current).toMatchObject({ data: [1], isRefreshError: null });
});

test('reloads all pages in parallel after a write, and keeps the rows when that fails', async () => {
  const { result, requests, respond, fail } = renderPaging();
  await respond(0, [1, 2]);
  act(() => void result.current.load());
  await respond(1, [3, 4]);

  act(invalidateRecords);
  // Requests 2 and 3 are for pages 1 and 2. Page 2 is answered first, but nothing changes until
  // page 1 has arrived too. The rows are then joined in page order.
  await respond(3, [14]);
  expect(result.current).toMatchObject({ data: [1, 2, 3, 4], refreshing: true });
  await respond(2, [11, 12]);
  expect(result.current).toMatchObject({ data: [11, 12, 14], pageIndex: 2, refreshing: false });

  act(() => void result.current.reloadAllPages());
  act(() => void result.current.reloadAllPages());
  // Requests 4 and 5 belong to the first of the two reloads, which the second one cancels. The
  // failure of request 6 ends the second reload without waiting for request 7.
  await fail(6);
  expect(result.current).toMatchObject({ data: [11, 12, 14], isRefreshError: expect.any(Error), refreshing: false });
  act(() => void result.current.load());
  await respond(8, [5]);
  expect(result.current).toMatchObject({ data: [11, 12, 14, 5], isRefreshError: null });

  act(() => void result.current.load());
  act(invalidateRecords);
  // The write cancels the load of page 4, which is request 9. Three pages are loaded by now, so
  // requests 10 to 12 fetch pages 1 to 3.
  for (const page of [10, 11, 12]) await respond(page, [page]);
  expect(result.current).toMatchObject({ data: [10, 11, 12], loading: false });
  expect(getPageNumbers(requests)).toEqual([1, 2, 1, 2, 1, 2, 1, 2, 3, 4, 1, 2, 3]);
});

test('without a write, a reload on return requests one page at a time, and any other load cancels it', async () => {
  const { result, requests, respond, settle, leaveAndComeBack } = renderPaging({ onFocus: true });
  await respond(0, [1]);
  act(() => void result.current.load());
  await respond(1, [2]);

  await leaveAndComeBack('A');
  // A background reload doesn't set `refreshing`, and it requests page 2 only after the answer to
  // page 1.
  await respond(2, [11]);
  expect(result.current).toMatchObject({ data: [1, 2], refreshing: false });
  await respond(3, [12]);
  expect(result.current.data).toEqual([11, 12]);

  await leaveAndComeBack('A');
  // Because the background reload isn't marked as loading, the user can load page 3 meanwhile.
  // That cancels the reload, so the answer to request 4 is dropped and page 2 isn't requested
  // again.
  act(() => void result.current.load());
  await respond(5, [13]);
  await respond(4, [21]);
  await settle();
  expect(result.current.data).toEqual([11, 12, 13]);
  expect(getPageNumbers(requests)).toEqual([1, 2, 1, 2, 1, 3]);

  // If the user is waiting for the next page, coming back to the screen neither cancels that request nor reloads the
  // list.
  act(() => void result.current.load());
  await leaveAndComeBack('A');
  await respond(6, [14]);
  expect(result.current.data).toEqual([11, 12, 13, 14]);
  expect(requests).toHaveLength(7);
});

test('marks rows as outdated after a change of the query or a write, until newer rows have loaded', async () => {
  const { result, requests, rerender, respond, fail, leaveAndComeBack } = renderPaging();
  await respond(0, [1]);
  expect(result.current.isOutdated).toBe(false);
  rerender({ status: 'B' });
  expect(result.current).toMatchObject({ data: [1], isOutdated: true });
  await respond(1, [2]);
  expect(result.current).toMatchObject({ data: [2], isOutdated: false });

  act(invalidateRecords);
  await fail(2);
  expect(result.current).toMatchObject({ data: [2], isOutdated: true });
  act(() => void result.current.refresh());
  // Request 3 was sent before this write, so its answer can't clear the mark. Request 4 was sent
  // after it and can.
  act(invalidateRecords);
  await respond(3, [2]);
  expect(result.current.isOutdated).toBe(true);
  await respond(4, [3]);
  expect(result.current).toMatchObject({ data: [3], isOutdated: false });

  // Without `onFocus`, coming back reloads the list only while its rows are outdated: no request
  // here, but request 6 after the failed reload.
  await leaveAndComeBack('B');
  expect(requests).toHaveLength(5);
  act(invalidateRecords);
  await fail(5);
  await leaveAndComeBack('B');
  await respond(6, [4]);
  expect(result.current).toMatchObject({ data: [4], isOutdated: false });
});

test('hides the error of a failed reload on return, unless the rows are missing or outdated', async () => {
  const { result, respond, fail, leaveAndComeBack } = renderPaging({ onFocus: true });
  const failure = { isRefreshError: expect.any(Error), refreshing: false };
  // No rows have loaded yet, so coming back starts a full refresh, whose failure is shown. Request
  // 3 below fails as a background reload and changes neither the rows nor `isRefreshError`, while
  // request 4 follows a write and reports its error.
  await leaveAndComeBack('A');
  await fail(1);
  expect(result.current).toMatchObject(failure);
  await leaveAndComeBack('A');
  await respond(2, [1]);

  await leaveAndComeBack('A');
  await fail(3);
  expect(result.current).toMatchObject({ data: [1], isRefreshError: null, refreshing: false });
  act(invalidateRecords);
  await fail(4);
  expect(result.current).toMatchObject({ data: [1], ...failure });
});

test('loads only the first page when a reload coincides with a change of the query', async () => {
  const { result, requests, rerender, respond, fail, settle } = renderPaging();
  await respond(0, [1]);
  act(() => void result.current.load());
  await respond(1, [2]);
  rerender({ status: 'B' });
  // The loaded rows belong to filter A, so the reload turns into a refresh: it requests page 1
  // rather than both pages, and empties the list when it fails.
  act(() => void result.current.reloadAllPages());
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
])('ends the list at a page without rows: %j', async body => {
  const { result, requests, respondWith, respond, settle } = renderPaging();
  await respondWith(0, body);
  expect(result.current).toMatchObject({ data: [], called: true, isRefreshError: null, isNoMore: true });

  act(() => void result.current.refresh());
  await respond(1, [1, 2], 3);
  act(() => void result.current.load());
  await respond(2, [3], 3);
  // The list shrinks: page 1 now reports a total of 2 and page 2 has no rows. The total stays 2
  // even where the empty page claims 3.
  act(invalidateRecords);
  await respond(3, [1, 2], 2);
  await respondWith(4, body);
  const remaining = { data: [1, 2], total: 2, isOutdated: false, isRefreshError: null, isNoMore: true };
  expect(result.current).toMatchObject(remaining);

  act(() => void result.current.refresh());
  await respond(5, [1, 2], 3);
  act(() => void result.current.load());
  // An empty page ends the list although only 2 of 3 rows have arrived. Otherwise each further
  // `load` would send another request.
  await respondWith(6, body);
  act(() => void result.current.load());
  await settle();
  expect(result.current).toMatchObject({ ...remaining, total: 3 });
  expect(requests).toHaveLength(7);
});

// `isLastPage` outranks the total in both directions. Without it, a list with rows ends if the
// total is missing, but not if it is -1.
test.each([
  { page: { list: [1], total: 1 }, isNoMore: true },
  { page: { list: [1], total: 2 }, isNoMore: false },
  { page: { list: [1], total: 1, isLastPage: false }, isNoMore: false },
  { page: { list: [1], total: 2, isLastPage: true }, isNoMore: true },
  { page: { list: [], total: 0 }, isNoMore: true },
  { page: { list: [1], total: -1 }, isNoMore: false },
  { page: { list: [1] }, isNoMore: true },
  { page: { list: null, total: null }, isNoMore: true },
])('after $page, isNoMore is $isNoMore', async ({ page, isNoMore }) => {
  const { result, respond } = renderPaging({ mapPagingResult: () => page });
  await respond(0, []);
  expect(result.current.isNoMore).toBe(isNoMore);
});

// Integers below the minimum are raised to it, and fractions are replaced by it rather than
// rounded: 2.5 becomes page 1, not 2 or 3.
test.each([
  { given: { pageIndex: 0, pageSize: 10 }, sent: { pageNum: 1, pageSize: 20 } },
  { given: { pageIndex: 2.5, pageSize: 50 }, sent: { pageNum: 1, pageSize: 50 } },
  { given: { pageIndex: 3, pageSize: 20.5 }, sent: { pageNum: 3, pageSize: 20 } },
])('requests $sent with the options $given', async ({ given, sent }) => {
  const { requests } = renderPaging(given);
  await waitFor(() => expect(requests[0]?.body).toMatchObject(sent));
});
