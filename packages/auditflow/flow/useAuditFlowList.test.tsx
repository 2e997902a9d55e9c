/*
 * Checks that `useAuditFlowList` ties loaded slots to the selected flow, using a test network
 * whose responses are released by hand in a chosen order.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { act, renderHook } from '@testing-library/react';
import { useAuditFlowList } from './useAuditFlowList';

test('shows the slots of the last selected flow, even if the response for another one arrives later', async () => {
  const { requests, wrapper } = createTestNetwork();
  const { result } = renderHook(() => useAuditFlowList({}), { wrapper });
  // Finds the request by the end of its URL. If there is none, nothing is answered and the
  // expectations below fail.
  const answer = (sysNo: number, data: object) =>
    act(async () => requests.find(({ url }) => url.endsWith(`sysNo=${sysNo}`))?.respond({ code: 0, data }));
  const slot = (sysNo: number) => ({
    auditFlowNodeList: [{ level: 1, auditFlowNodeSystemUserList: [{ sysNo, systemUserSysNo: 1 }] }],
  });

  // Lets the first effects run, so that `requests[0]` exists and is the request for the flow list.
  await act(async () => {});
  await act(async () => requests[0].respond({ code: 0, data: [{ sysNo: 1 }, { sysNo: 2 }] }));
  await act(async () => result.current.setActiveSysNo(2));
  await answer(2, slot(20));
  await answer(1, slot(10));

  expect(result.current.slotsQuery.loading).toBe(false);
  expect(result.current.flowSysNoList.map(({ sysNo }) => sysNo)).toEqual([20]);
});
