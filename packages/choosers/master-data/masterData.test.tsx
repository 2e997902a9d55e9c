/*
 * Runs `useQueryPagingWrap` with the master data paging options on a test network whose requests
 * are answered by hand. One table checks how many pages are requested, the other which message a
 * failed response yields.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook } from '@testing-library/react';
import { getMasterDataPagingOptions } from './getMasterDataPagingOptions';
import { useQueryPagingWrap } from './useQueryPagingWrap';

const settle = () => act(async () => {});

async function showList() {
  const { requests, wrapper } = createTestNetwork();
  const option = { data: { param: { parentOrgCode: '0001' } } };
  const list = renderHook(
    () => useQueryPagingWrap({ method: 'POST', url: '/page', option }, getMasterDataPagingOptions<number>()),
    { wrapper },
  );
  await settle();
  return { requests, current: () => list.result.current };
}

test.each([
  [0, 1],
  [7, 2],
  [20, 2],
  [40, 3],
  [45, 3],
])('loads %i rows with %i requests', async (count, expected) => {
  const rows = Array.from({ length: count }, (_, index) => index);
  const { requests, current } = await showList();
  // Each round answers the newest request and asks for more, until `load` sends nothing new. With
  // 45 rows the mapped totals are 21, 41 and 3 * 5 + 1 = 16, which is below the 45 rows already
  // loaded, so no fourth request follows. With 7 rows the total is 8, which costs a second, empty
  // page.
  for (let sent = 0; requests.length > sent; ) {
    sent = requests.length;
    const { pageNum, pageSize } = requests[sent - 1].body as { pageNum: number; pageSize: number };
    const records = rows.slice((pageNum - 1) * pageSize, pageNum * pageSize);
    await act(async () => requests[sent - 1].respond({ success: true, data: { records, pageNum } }));
    await act(async () => void current().load());
  }
  expect(current().data).toEqual(rows);
  expect(requests).toHaveLength(expected);
  expect(requests[0].body).toEqual({ param: { parentOrgCode: '0001' }, pageNum: 1, pageSize: 20 });
});

// A response without a body also counts as failed, with an empty message.
test.each([
  [{ success: false, message: '没有权限' }, '没有权限'],
  [{ Success: false, Message: '服务繁忙' }, '服务繁忙'],
  [undefined, ''],
])('shows the error in the response %j', async (body, message) => {
  const { requests, current } = await showList();
  await act(async () => requests[0].respond(body));
  expect(current().isRefreshError?.message).toBe(message);
});
