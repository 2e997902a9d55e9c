/*
 * Holds what the user enters for one operation and sends it. Entered values, uploaded files and
 * the results of the task and node requests are combined on each render into the entries that the
 * form displays and submits. `submit` validates first and then runs the operation's own `send`, so
 * this hook needs no knowledge of the individual operations. It doesn't clear the form afterwards;
 * that takes a separate call of `clear`.
 */
import { checkUploadFiles } from '@pelloq/media/file-upload';
import { useWrite } from '@pelloq/records/write';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { AddSignType } from '../codes';
import { getApprovalWriteOptions, useApprovalOperations } from '../instance/useApprovalOperations';
import { getDefaultApprovalReturnTarget } from './fields/returnTarget';
import { useApprovalAttachmentUpload } from './fields/useApprovalAttachmentUpload';
import { emptyApprovalOperationInput, type OperatedInstance, type Operation, type OperationInput } from './operations';
import { useCarbonCopy } from './useCarbonCopy';

/**
 * State of an operation's form, with a function that submits it. Keeps the entered values while the form's sheet is
 * closed.
 */
export function useOperationForm(operation: Operation, instance: OperatedInstance) {
  const { processInstanceId, taskId: givenTaskId, orSign } = instance;
  const [entered, setEntered] = useState(emptyApprovalOperationInput);
  const attachments = useApprovalAttachmentUpload();
  const { request: carbonCopy } = useCarbonCopy();
  // The task is looked up only if the caller gave no ID, and the approved nodes only if the
  // operation returns the approval to one of them.
  const requests = useApprovalOperations(processInstanceId, {
    needCheckTask: givenTaskId === undefined,
    needApprovedNode: operation.target,
  });
  const { hasTask, approvedUsers } = requests;

  // The entered target may be absent from the nodes that are loaded now.
  const isAvailable = approvedUsers.data.some(({ nodeId }) => nodeId === entered.target?.nodeId);
  // Corrects the entered values without changing the state: `orSign` forces signing before, and an
  // unavailable target gives way to the default.
  const entries: OperationInput = {
    ...entered,
    position: orSign ? AddSignType.ADD_SIGN_BEFORE : entered.position,
    target: isAvailable ? entered.target : getDefaultApprovalReturnTarget(approvedUsers.data),
  };
  const files = attachments.picker.dataSource;

  // A given task ID takes precedence over the one looked up.
  const { run, running } = useWrite(
    (agree: boolean) =>
      operation.send(
        { ...requests, carbonCopy },
        {
          ...entries,
          attachments: files.map(({ url = '' }) => url),
          taskId: givenTaskId ?? hasTask.taskId ?? '',
          agree,
          instance,
        },
      ),
    getApprovalWriteOptions(processInstanceId),
  );

  return {
    operation,
    instance,
    entries,
    // Merges into the latest state, so several changes in a row don't overwrite each other.
    change: (changes: Partial<OperationInput>) => setEntered(last => ({ ...last, ...changes })),
    attachments,
    running,
    /** Submits the form. Resolves to whether the operation succeeded. */
    async submit(agree = true) {
      // Missing members are reported before problems with the files. Either one shows a toast and
      // resolves to false without sending anything.
      const isMissing = operation.members && entries.members.length === 0;
      const validationError = isMissing ? operation.members?.missing : checkUploadFiles(files);
      if (!validationError) return run(agree);
      Toast.info(validationError);
      return false;
    },
    clear() {
      // An operation can insist on keeping its entries, in which case the files stay too.
      if (operation.keepsEntries?.(entries.target, instance)) return;
      // The chosen target survives; all other values return to their initial state.
      setEntered(({ target }) => ({ ...emptyApprovalOperationInput, target }));
      attachments.clear();
    },
    /** State of the requests that have to finish before the user can fill in the form. */
    query: {
      loading: (givenTaskId === undefined && hasTask.loading) || (operation.target === true && approvedUsers.loading),
      error: operation.target ? (hasTask.error ?? approvedUsers.error) : undefined,
      // Repeats only the requests that this form depends on.
      refetch() {
        if (givenTaskId === undefined) requests.refetch();
        if (operation.target) approvedUsers.refetch();
      },
    },
    returnNodes: approvedUsers.data,
  };
}

export type OperationForm = ReturnType<typeof useOperationForm>;
