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
  /** Whether the record is being loaded anew. */
  isReloading: boolean;
};

/** What the user can do with an instance, at the foot of its page, and the sheets that this opens. */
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
  const { record, taskId } = useDrawnFrom(latestRecord, hasTask);
  // Asked about a task, it must not decide on the next one.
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
  const showsSheet = [forward, carbonCopy, countersign, agree, rollback].some(({ visible }) => visible);

  // Refused, it isn't the user's turn; otherwise nobody knows, and buttons may be missing.
  const unknownTask = latestRecord && isRequestFailure(hasTask.error) ? hasTask.error : undefined;
  useEffect(() => {
    // It may follow the news that a decision was refused, which it must not hide.
    if (unknownTask) return showToastLater(messageOf(unknownTask), 'ictoasts_warm_c');
  }, [unknownTask]);

  const confirm = (message: string, onPress: () => void) =>
    dialog.show({ message, actions: [{ title: '取消' }, { title: '确定', onPress }] });

  /** The event is for other apps. It names no instance, so nothing is decided by it. */
  function decide(isAgreed: boolean) {
    emitDeviceEvent(APPROVE_AGREE_CONFIRM_EVENT_NAME, isAgreed);
    void agree.submit(isAgreed);
  }

  return (
    <>
      <ApprovalOperatePanel
        // Nobody decides on what he doesn't see, nor again on what could not be loaded anew.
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
      {(running || (isOutdated && (isReloading || hasTask.loading))) && !showsSheet && <PrimaryLoading />}
    </>
  );
}

/**
 * The record and the user's task in it, as the buttons show them. While either is loaded anew both stay, for the sheet or
 * question that is open meanwhile, and so they do when nobody knows the task.
 */
function useDrawnFrom(
  record: ApprovalInstanceRecord | undefined,
  { loading, taskId = '', error }: Operations['hasTask'],
) {
  const [drawn, setDrawn] = useState({ record, taskId });
  const isKnown = !loading && !isRequestFailure(error);
  const isOther = drawn.record !== record || drawn.taskId !== taskId;
  if (isOther && (isKnown || !record || !drawn.record)) setDrawn({ record, taskId });
  return drawn;
}
