import { useSkipFirst } from '@pelloq/hooks';
import { getUserFacingErrorMessage, isHttpRequestError } from '@pelloq/http/core';
import { PrimaryLoading } from '@pelloq/look/loading';
import { useWrite } from '@pelloq/records/write';
import { useDialogModal } from '@pelloq/ui-kit/dialog';
import { queueToast } from '@pelloq/ui-kit/toast';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ApprovalListSearchType } from '../codes';
import { getApprovalWriteOptions, type useApprovalOperations } from '../instance/useApprovalOperations';
import { APPROVE_AGREE_CONFIRM_EVENT_NAME } from '../keys';
import {
  useAgreeSheet,
  useCarbonCopySheet,
  useCountersignSheet,
  useForwardSheet,
  useRollbackSheet,
} from '../operations/operationSheets';
import { ApprovalOperatePanel } from '../operations/panel/ApprovalOperatePanel';
import { useRemindSelector } from '../operations/remind/useRemindSelector';
import type { ApprovalInstanceRecord } from '../records';
import { emitSheetEvent } from '../sheetEvents';
import { getCurrentApprovalNode } from './getCurrentApprovalNode';

type Operations = ReturnType<typeof useApprovalOperations>;

type ApprovalActionsProps = {
  processInstanceId: string;
  searchType: ApprovalListSearchType;
  record?: ApprovalInstanceRecord;
  operations: Operations;
  /** Whether the approval is being reloaded. */
  isReloading: boolean;
};

/**
 * Bar at the bottom of an approval's detail screen with the user's actions, and the sheets and dialogs that they open.
 */
export function ApprovalActions({
  processInstanceId,
  searchType,
  record: latestRecord,
  operations,
  isReloading,
}: ApprovalActionsProps) {
  const navigation = useNavigation();
  const dialog = useDialogModal();
  const { hasTask } = operations;
  const { record, taskId } = useStableTask(latestRecord, hasTask);
  // Closes the confirmation dialog when the user gets another task. Otherwise, the user's answer would apply to a task
  // that they haven't seen.
  useSkipFirst(dialog.close, [taskId]);
  const { run, running, isOutdated } = useWrite((operate: () => Promise<unknown>) => operate(), {
    ...getApprovalWriteOptions(processInstanceId),
    record,
  });
  const { currentLevel, orSign } = getCurrentApprovalNode(record?.nodeRecords);

  const task = { processInstanceId, taskId };
  const remind = useRemindSelector(processInstanceId);
  const forward = useForwardSheet(task);
  const carbonCopy = useCarbonCopySheet({ processInstanceId });
  const countersign = useCountersignSheet({ ...task, orSign });
  const agree = useAgreeSheet({ ...task, isAgree: true, onComplete: () => navigation.goBack() });
  const { rollbackModifyEnable, source } = record ?? {};
  const rollback = useRollbackSheet({ ...task, rollbackModifyEnable, currentLevel, source });
  const isSheetOpen = [forward, carbonCopy, countersign, agree, rollback].some(({ visible }) => visible);

  // An error response means that it isn't the user's turn to decide. But if the request itself failed, this is unknown
  // and buttons may be missing. A toast then shows the error.
  const unknownTask = latestRecord && isHttpRequestError(hasTask.error) ? hasTask.error : undefined;
  useEffect(() => {
    // The toast is delayed, so that it doesn't replace the error message of a failed decision.
    if (unknownTask) return queueToast(getUserFacingErrorMessage(unknownTask), 'ictoasts_warm_c');
  }, [unknownTask]);

  const confirm = (message: string, onPress: () => void) =>
    dialog.show({ message, actions: [{ title: '取消' }, { title: '确定', onPress }] });

  /**
   * Submits the decision. Also emits an event for other apps that use this package. This app ignores the event, because
   * it doesn't say which approval was decided.
   */
  function decide(isAgreed: boolean) {
    emitSheetEvent(APPROVE_AGREE_CONFIRM_EVENT_NAME, isAgreed);
    void agree.submit(isAgreed);
  }

  return (
    <>
      <ApprovalOperatePanel
        // Without `data`, no buttons are displayed: while the approval is loading, and after a change until the
        // approval has been reloaded.
        data={isOutdated ? undefined : record}
        searchType={searchType}
        taskId={record && !isOutdated ? taskId : ''}
        onCarbonCopy={carbonCopy.show}
        onTransfer={forward.show}
        onRollback={rollback.show}
        onCountersign={countersign.show}
        onSuggest={agree.show}
        onAgree={() => confirm('确认同意审批？', () => decide(true))}
        onRejected={() => confirm('确认拒绝审批？', () => decide(false))}
        onReminder={() =>
          remind.show({ onSelect: userIds => userIds.length > 0 && run(() => operations.remind(userIds)) })
        }
        onRevoke={() => confirm('您确定要撤销申请么？', () => run(() => operations.revoke()))}
        onResubmit={() => confirm('您确定要重新提交么？', () => run(() => operations.resubmit()))}
      />
      {forward.renderModal()}
      {carbonCopy.renderModal()}
      {countersign.renderModal()}
      {agree.renderModal()}
      {rollback.renderModal()}
      {remind.renderModal()}
      {dialog.renderDialogModal()}
      {(running || (isOutdated && (isReloading || hasTask.loading))) && !isSheetOpen && <PrimaryLoading />}
    </>
  );
}

/**
 * Returns the approval and the user's task to which the buttons currently refer. Both stay the same during a reload,
 * because a sheet or dialog for them may be open. They also stay if loading the task fails.
 */
function useStableTask(
  record: ApprovalInstanceRecord | undefined,
  { loading, taskId = '', error }: Operations['hasTask'],
) {
  const [current, setCurrent] = useState({ record, taskId });
  const isKnown = !loading && !isHttpRequestError(error);
  const hasChanged = current.record !== record || current.taskId !== taskId;
  if (hasChanged && (isKnown || !record || !current.record)) setCurrent({ record, taskId });
  return current;
}
