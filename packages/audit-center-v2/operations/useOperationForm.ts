import { checkUploadFiles } from '@pelloq/media/file-upload';
import { useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { AddSignType } from '../codes';
import { operationOptions, useApprovalOperations } from '../instance/useApprovalOperations';
import { firstTarget } from './fields/returnTarget';
import { useApprovalAttachmentUpload } from './fields/useApprovalAttachmentUpload';
import { noEntries, type OperatedInstance, type Operation, type OperationEntries } from './operations';
import { useCarbonCopy } from './useCarbonCopy';

/** What a user enters for an operation, and sending it. It outlives the sheet that shows it. */
export function useOperationForm(operation: Operation, instance: OperatedInstance) {
  const { processInstanceId, taskId: given, orSign } = instance;
  const [entered, setEntered] = useState(noEntries);
  const attachments = useApprovalAttachmentUpload();
  const { request: carbonCopy } = useCarbonCopy();
  const requests = useApprovalOperations(processInstanceId, {
    needCheckTask: given === undefined,
    needApprovedNode: operation.target,
  });
  const { hasTask, approvedUsers } = requests;

  const isOffered = approvedUsers.data.some(({ nodeId }) => nodeId === entered.target?.nodeId);
  const entries: OperationEntries = {
    ...entered,
    position: orSign ? AddSignType.ADD_SIGN_BEFORE : entered.position,
    target: isOffered ? entered.target : firstTarget(approvedUsers.data),
  };
  const files = attachments.picker.dataSource;

  const { run, running } = useWrite(
    (agree: boolean) =>
      operation.send(
        { ...requests, carbonCopy },
        {
          ...entries,
          attachments: files.map(({ url = '' }) => url),
          taskId: given ?? hasTask.taskId ?? '',
          agree,
          instance,
        },
      ),
    operationOptions(processInstanceId),
  );

  return {
    operation,
    instance,
    entries,
    change: (changes: Partial<OperationEntries>) => setEntered(last => ({ ...last, ...changes })),
    attachments,
    running,
    /** Gives whether it succeeded. */
    async submit(agree = true) {
      const isMissing = operation.members && entries.members.length === 0;
      const obstacle = isMissing ? operation.members?.missing : checkUploadFiles(files);
      if (!obstacle) return run(agree);
      Toast.info(obstacle);
      return false;
    },
    clear() {
      if (operation.keepsEntries?.(entries.target, instance)) return;
      setEntered(({ target }) => ({ ...noEntries, target }));
      attachments.clear();
    },
    /** What has to be known before it can be filled in. */
    query: {
      loading: (given === undefined && hasTask.loading) || (operation.target === true && approvedUsers.loading),
      error: operation.target ? (hasTask.error ?? approvedUsers.error) : undefined,
      refetch() {
        if (given === undefined) requests.refetch();
        if (operation.target) approvedUsers.refetch();
      },
    },
    returnNodes: approvedUsers.data,
  };
}

export type OperationForm = ReturnType<typeof useOperationForm>;
