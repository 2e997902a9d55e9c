import { useRequestState, useStableCallback } from '@pelloq/hooks';
import { getDataOrThrow } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useEffect } from 'react';
import type { AddSignType } from '../codes';
import { EMITTER_APPROVAL_OP_CHANGE_STATUS } from '../keys';
import { AppURL } from '../paths';
import type { ApprovalReturnNode } from '../records';
import { useHttpClientWrap } from '../requests';

/** Comment of the approver. `attachments` contains the keys of the uploaded files. */
type Remark = { comment: string; attachments: string[] };

export type ApprovalDecision = Remark & { agree: boolean; taskId: string };
export type ApprovalForwardRequest = Remark & { userId: string; taskId: string };
export type ApprovalAddSignRequest = Remark & { userId: string[]; at: AddSignType; taskId: string };
export type ApprovalRollbackRequest = Remark & { jumpNodeId: string; taskId: string };
export type ApprovalComebackRequest = Remark & {
  /** Approvers who have to approve again after the applicant has resubmitted the approval, by node. */
  nodes: { nodeId: string; operators: string[] }[];
  rollbackNodeId: string;
  taskId: string;
};

type Options = { needCheckTask?: boolean; needApprovedNode?: boolean };

const STATUS_AGREED = 2;
const STATUS_REJECTED = 3;

/**
 * Returns the `useWrite` options for operations on an approval. Because of the `subject`, only one operation on an
 * approval can run at a time, even if the user leaves the screen and comes back.
 */
export const getApprovalWriteOptions = (processInstanceId: string) => ({
  done: '操作成功',
  plain: true,
  subject: `approval ${processInstanceId}`,
});

/**
 * Returns functions for all operations on an approval. If an operation fails, its function rejects with an error
 * message for the user.
 */
export function useApprovalOperations(
  processInstanceId: string,
  { needCheckTask = false, needApprovedNode = false }: Options = {},
) {
  const { emit } = useEmitter(EMITTER_APPROVAL_OP_CHANGE_STATUS);
  const write = useHttpClientWrap(toWriteRequest({}));
  const requestTask = useHttpClientWrap<string>({ url: AppURL.INSTANCE.TASK_ID });
  const requestNodes = useHttpClientWrap<ApprovalReturnNode[]>({ url: AppURL.INSTANCE.APPROVED_USERS });
  const task = useRequestState<string>(true);
  const nodes = useRequestState<ApprovalReturnNode[]>(true);

  const send = async (url: string, data: object) => getDataOrThrow((await write({ url, data })).data, '操作失败');

  async function operate(url: string, data: object) {
    await send(url, data);
    emit();
  }

  const refetch = useStableCallback(() =>
    task
      .run(async () => {
        const { data } = await requestTask({ params: { processInstanceId } });
        const taskId = getDataOrThrow(data, '您没有操作权限');
        if (!taskId) throw new Error('您没有操作权限');
        return taskId;
      })
      .catch(() => undefined),
  );

  const refetchNodes = useStableCallback(() =>
    nodes
      .run(async () => getDataOrThrow((await requestNodes({ params: { processInstanceId } })).data, '请求错误') ?? [])
      .catch(() => undefined),
  );

  useEffect(() => {
    if (needCheckTask && processInstanceId) refetch();
  }, [needCheckTask, processInstanceId, refetch]);

  useEffect(() => {
    if (needApprovedNode && processInstanceId) refetchNodes();
  }, [needApprovedNode, processInstanceId, refetchNodes]);

  const { loading, data: taskId, error } = task.state;

  return {
    agreeOrReject: ({ agree, comment, attachments, taskId: decided }: ApprovalDecision) =>
      operate(AppURL.INSTANCE.AUDIT, {
        comment: { text: comment },
        attachments,
        taskId: decided,
        toStatus: agree ? STATUS_AGREED : STATUS_REJECTED,
      }),
    forward: (request: ApprovalForwardRequest) => operate(AppURL.INSTANCE.FORWARD, request),
    countersign: (request: ApprovalAddSignRequest) => operate(AppURL.INSTANCE.ADD_SIGN, request),
    rollback: (request: ApprovalRollbackRequest) => operate(AppURL.INSTANCE.ROLLBACK, request),
    comeback: (request: ApprovalComebackRequest) =>
      operate(AppURL.INSTANCE.COMEBACK, { ...request, processInstanceId }),
    revoke: ({ comment }: { comment?: string } = {}) =>
      operate(AppURL.INSTANCE.REVOKE, { comment: { text: comment }, processInstanceId }),
    resubmit: () => operate(AppURL.INSTANCE.RESUBMIT, { processInstanceId }),
    /** Doesn't emit the change event of the other operations, because a reminder doesn't change the approval. */
    remind: async (remindUserIds: string[]) => {
      await send(AppURL.INSTANCE.REMIND, { processInstanceId, remindUserIds });
    },
    /** The user's current task in this approval. Without a `taskId`, it isn't the user's turn to decide. */
    hasTask: loading ? { loading } : { loading, taskId, error },
    loading: needApprovedNode ? loading && nodes.state.loading : loading,
    error: needApprovedNode ? (error ?? nodes.state.error) : undefined,
    refetch,
    /** Nodes to which the approval can be returned. */
    approvedUsers: {
      loading: nodes.state.loading,
      data: nodes.state.data ?? [],
      error: nodes.state.error,
      refetch: refetchNodes,
    },
  };
}
