/*
 * Drives the hook through two searches by answering its requests by hand, and compares the tabs
 * and the picker after each.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook, waitFor } from '@testing-library/react';
import { usePelloqOrderTabs } from './usePelloqOrderTabs';

test('updates the counts and the picker after a search, but keeps the same status tabs', async () => {
  const { requests, wrapper } = createTestNetwork();
  const { result, rerender } = renderHook(usePelloqOrderTabs, { wrapper, initialProps: '' });
  const shown = () => {
    const { tabs, others } = result.current;
    return [tabs, others].map(statuses => statuses.map(({ label, count }) => `${label}${count ?? ''}`));
  };
  // Waits until the given number of requests has been sent, so that the answer goes to the newest
  // one.
  const answer = async (call: number, counts: Record<string, number>) => {
    await waitFor(() => expect(requests).toHaveLength(call));
    const statusInCount = Object.entries(counts).map(([name, count]) => ({ status: name, statusMessage: name, count }));
    await act(async () => requests.at(-1)?.respond({ success: true, data: { statusInCount } }));
  };

  // The entry without a name is skipped and not counted: 3 + 0 + 5 + 2 = 10.
  await answer(1, { 待确认: 3, 待发货: 0, 发货中: 5, 已收货: 2, '': 1 });
  expect(shown()).toEqual([['全部10', '待确认3', '待发货0', '发货中5', '更多'], ['已收货2']]);
  rerender('钢材');
  // 待发货 and 发货中 are missing here, so their tabs stay but lose their number.
  await answer(2, { 已退货: 4, 待确认: 1 });
  expect(shown()).toEqual([['全部5', '待确认1', '待发货', '发货中', '更多'], ['已退货4']]);
});
