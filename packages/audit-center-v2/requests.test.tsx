/*
 * Tests how queries with changing parameters keep, hide and reload their data, once through
 * `useFindAuditNode` and once directly through `useParameterizedQuery`. The test network records
 * requests in the order they are sent, and each test answers them by index, which allows late and
 * failed responses.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { act, render, renderHook, screen } from '@testing-library/react';
import { useFindAuditNode } from './list/useFindAuditNode';
import { useParameterizedQuery } from './requests';

/**
 * Lets pending effects and promises finish inside `act`, so that a request is recorded or a
 * response has reached the hook's state before the next check.
 */
const settle = () => act(async () => {});

test("keeps a tab's nodes while the filter closes, and doesn't show them for another tab", async () => {
  render(<OverlayHost />);
  const { requests, wrapper } = createTestNetwork();
  const { result, rerender } = renderHook(({ tab, visible }) => useFindAuditNode(tab, visible), {
    wrapper,
    initialProps: { tab: 1 as const, visible: true } as { tab: 1 | 2 | 3; visible: boolean },
  });
  await settle();
  const nodes = [{ auditNodeCode: 'a', auditNodeName: '集中采购计划' }];
  requests[0].respond({ success: true, data: nodes });
  await settle();
  rerender({ tab: 1, visible: false });
  expect(result.current.data).toEqual(nodes);

  rerender({ tab: 2, visible: true });
  await settle();
  requests[1].respond({ success: false, message: '审批服务繁忙' });
  await settle();
  expect(result.current.error?.message).toBe('审批服务繁忙');
  // Tab 1's nodes survived the failure of tab 2. The error must not reappear here, neither in the
  // result nor as a toast.
  rerender({ tab: 1, visible: true });
  await settle();
  expect(result.current).toMatchObject({ data: nodes, error: null });
  expect(screen.queryByRole('alert')).toBeNull();

  // `requests[2]` belongs to tab 3, because returning to tab 1 used the kept nodes and sent
  // nothing.
  rerender({ tab: 3, visible: true });
  await settle();
  // A successful response without data counts as an empty list for this hook, not as an error.
  requests[2].respond({ success: true });
  await settle();
  expect(result.current).toMatchObject({ data: [], error: null });
});

test('returns data only for the current parameters, and keeps it during a reload', async () => {
  const { requests, wrapper } = createTestNetwork();
  const { result, rerender } = renderHook(
    ({ id }: { id?: string }) => useParameterizedQuery<string>({ url: '/record' }, id ? { params: { id } } : undefined),
    { wrapper, initialProps: {} },
  );
  // Without options, nothing is sent and the hook isn't loading.
  await settle();
  expect(requests).toHaveLength(0);
  expect(result.current).toMatchObject({ loading: false, data: undefined });

  rerender({ id: 'a' });
  await settle();
  rerender({ id: 'b' });
  await settle();
  // The responses arrive in reverse order: 'b' is answered first, and the late answer for 'a' must
  // not replace it.
  requests[1].respond({ success: true, data: 'B' });
  await settle();
  requests[0].respond({ success: true, data: 'A' });
  await settle();
  expect(result.current).toMatchObject({ loading: false, data: 'B' });

  act(() => void result.current.refetch());
  await settle();
  expect(result.current).toMatchObject({ loading: true, data: 'B' });
  requests[2].respond({ success: false });
  await settle();
  // A failed reload keeps the old data and leaves `error` null.
  expect(result.current).toMatchObject({ loading: false, data: 'B', error: null });

  rerender({ id: 'a' });
  await settle();
  expect(result.current).toMatchObject({ loading: true, data: undefined, error: null });
  // The second '/record?id=b' comes from `refetch`. The last request is needed because the data
  // for 'a' was never kept.
  expect(requests.map(({ url }) => url)).toEqual(['/record?id=a', '/record?id=b', '/record?id=b', '/record?id=a']);
});
