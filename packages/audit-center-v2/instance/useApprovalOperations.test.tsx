/*
 * Tests the approval operations hook against a test network that records requests and lets each
 * test answer them one by one. The first test covers how a response becomes the user's task, the
 * second which operations notify the lists.
 */
import { createTestNetwork } from '@pelloq/http/testing';
import { emitter } from '@pelloq/ui-kit/emitter';
import { act, renderHook } from '@testing-library/react';
import { EMITTER_APPROVAL_OP_CHANGE_STATUS } from '../keys';
import { useApprovalOperations } from './useApprovalOperations';

/**
 * An empty async `act` lets pending promise callbacks and the state updates they cause finish
 * before the next assertion.
 */
const settle = () => act(async () => {});

// A successful response without a task ID counts as an error too, with the fallback text. If the
// service sends a message with a failure, that message is used instead.
test.each([
  [{ success: true, message: '操作成功', data: 'T1' }, { taskId: 'T1' }],
  [{ success: true, message: '操作成功' }, { error: new Error('您没有操作权限') }],
  [{ success: false, message: '审批已结束' }, { error: new Error('审批已结束') }],
])("reads the user's task from the response %j", async (answer, task) => {
  const { requests, wrapper } = createTestNetwork();
  const { result } = renderHook(() => useApprovalOperations('7', { needCheckTask: true }), { wrapper });
  await settle();
  expect(result.current.hasTask).toEqual({ loading: true });
  requests[0].respond(answer);
  await settle();
  expect(result.current.hasTask).toMatchObject({ loading: false, ...task });
  // The task's error is only reported in `hasTask` here, because the hook fills the outer `error`
  // just when `needApprovedNode` is set.
  expect(result.current.error).toBeUndefined();
});

test('notifies lists only about operations that change the state of an approval', async () => {
  const listener = jest.fn();
  const subscription = emitter.addListener(EMITTER_APPROVAL_OP_CHANGE_STATUS, listener);
  const { requests, wrapper } = createTestNetwork();
  const { result } = renderHook(() => useApprovalOperations('7'), { wrapper });
  const remark = { comment: '同意', attachments: ['a'], taskId: 'T1' };

  // Started without awaiting, since none of them can finish before its response is given below.
  // The order of these calls determines the indexes in `requests`.
  const reminding = result.current.remind(['8']);
  const revoking = result.current.revoke();
  const agreeing = result.current.agreeOrReject({ ...remark, agree: true });
  await settle();
  expect(requests.map(({ body }) => body)).toEqual([
    { processInstanceId: '7', remindUserIds: ['8'] },
    { processInstanceId: '7', comment: {} },
    { comment: { text: '同意' }, attachments: ['a'], taskId: 'T1', toStatus: 2 },
  ]);
  // A reminder that succeeds and a revocation that fails: neither may reach the listener.
  requests[0].respond({ success: true });
  requests[1].respond({ success: false });
  await reminding;
  // The response has no message, so the error carries the fallback text.
  await expect(revoking).rejects.toThrow('操作失败');
  expect(listener).not.toHaveBeenCalled();
  requests[2].respond({ success: true });
  await agreeing;
  expect(listener).toHaveBeenCalledTimes(1);
  // The emitter is shared by the whole module, so the listener would otherwise outlive this test.
  subscription.remove();
});
