import { useSkipFirst } from '@pelloq/hooks';
import { isRequestFailure, messageOf } from '@pelloq/http/core';
import { PrimaryLoading } from '@pelloq/look/loading';
import { useWrite } from '@pelloq/records/write';
import { useDialogModal } from '@pelloq/ui-kit/dialog';
import { showToastLater } from '@pelloq/ui-kit/toast';
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ApprovalListSearchType } from '../codes';
import { emitDeviceEvent } from '../deviceEvents';
import { operationOptions, type useApprovalOperations } from '../instance/useApprovalOperations';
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
import { levelOf } from './level';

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
  // Closes the dialog when the task changes, so that the answer doesn't apply to the next task.
  useSkipFirst(dialog.close, [taskId]);
  const { run, running, isOutdated } = useWrite((operate: () => Promise<unknown>) => operate(), {
    ...operationOptions(processInstanceId),
    record,
  });
  const { currentLevel, orSign } = levelOf(record?.nodeRecords);

  const task = { processInstanceId, taskId };
  const remind = useRemindSelector(processInstanceId);
  const forward = useForwardSheet(task);
  const carbonCopy = useCarbonCopySheet({ processInstanceId });
  const countersign = useCountersignSheet({ ...task, orSign });
  const agree = useAgreeSheet({ ...task, isAgree: true, onComplete: () => navigation.goBack() });
  const { rollbackModifyEnable, source } = record ?? {};
  const rollback = useRollbackSheet({ ...task, rollbackModifyEnable, currentLevel, source });
  const isSheetOpen = [forward, carbonCopy, countersign, agree, rollback].some(({ visible }) => visible);

  // An error response means that it isn't the user's turn. If the request itself failed, the task is unknown and
  // buttons may be missing.
  const unknownTask = latestRecord && isRequestFailure(hasTask.error) ? hasTask.error : undefined;
  useEffect(() => {
    // Delayed, so that it doesn't hide the error message of a failed decision.
    if (unknownTask) return showToastLater(messageOf(unknownTask), 'ictoasts_warm_c');
  }, [unknownTask]);

  const confirm = (message: string, onPress: () => void) =>
    dialog.show({ message, actions: [{ title: '取消' }, { title: '确定', onPress }] });

  /**
   * Emits an event for other apps and submits the decision. The event doesn't identify the approval, so this app
   * doesn't react to it.
   */
  function decide(isAgreed: boolean) {
    emitDeviceEvent(APPROVE_AGREE_CONFIRM_EVENT_NAME, isAgreed);
    void agree.submit(isAgreed);
  }

  return (
    <>
      <ApprovalOperatePanel
        // Hides the buttons until the approval is displayed, and after a change until it has been reloaded.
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
 * Returns the approval and the user's task that the buttons are currently based on. Both stay the same during a reload,
 * because a sheet or dialog may be open, and also if loading the task fails.
 */
function useStableTask(
  record: ApprovalInstanceRecord | undefined,
  { loading, taskId = '', error }: Operations['hasTask'],
) {
  const [current, setCurrent] = useState({ record, taskId });
  const isKnown = !loading && !isRequestFailure(error);
  const hasChanged = current.record !== record || current.taskId !== taskId;
  if (hasChanged && (isKnown || !record || !current.record)) setCurrent({ record, taskId });
  return current;
}
