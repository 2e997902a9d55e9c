import { createTestNetwork } from '@pelloq/http/testing';
import { emitter } from '@pelloq/ui-kit/emitter';
import { act, renderHook } from '@testing-library/react';
import { EMITTER_APPROVAL_OP_CHANGE_STATUS } from '../keys';
import { useApprovalOperations } from './useApprovalOperations';

const settle = () => act(async () => {});

test.each([
  [{ success: true, message: '操作成功', data: 'T1' }, { taskId: 'T1' }],
  [{ success: true, message: '操作成功' }, { error: new Error('您没有操作权限') }],
  [{ success: false, message: '审批已结束' }, { error: new Error('审批已结束') }],
])('the task of a user whose turn it may be: %j', async (answer, task) => {
  const { requests, wrapper } = createTestNetwork();
  const { result } = renderHook(() => useApprovalOperations('7', { needCheckTask: true }), { wrapper });
  await settle();
  expect(result.current.hasTask).toEqual({ loading: true });
  requests[0].answer(answer);
  await settle();
  expect(result.current.hasTask).toMatchObject({ loading: false, ...task });
  expect(result.current.error).toBeUndefined();
});

test('lists hear of what has moved an instance, and of nothing else', async () => {
  const heard = jest.fn();
  const subscription = emitter.addListener(EMITTER_APPROVAL_OP_CHANGE_STATUS, heard);
  const { requests, wrapper } = createTestNetwork();
  const { result } = renderHook(() => useApprovalOperations('7'), { wrapper });
  const remark = { comment: '同意', attachments: ['a'], taskId: 'T1' };

  const urged = result.current.remind(['8']);
  const refused = result.current.revoke();
  const agreed = result.current.agreeOrReject({ ...remark, agree: true });
  await settle();
  expect(requests.map(({ body }) => body)).toEqual([
    { processInstanceId: '7', remindUserIds: ['8'] },
    { processInstanceId: '7', comment: {} },
    { comment: { text: '同意' }, attachments: ['a'], taskId: 'T1', toStatus: 2 },
  ]);
  requests[0].answer({ success: true });
  requests[1].answer({ success: false });
  await urged;
  await expect(refused).rejects.toThrow('操作失败');
  expect(heard).not.toHaveBeenCalled();
  requests[2].answer({ success: true });
  await agreed;
  expect(heard).toHaveBeenCalledTimes(1);
  subscription.remove();
});
