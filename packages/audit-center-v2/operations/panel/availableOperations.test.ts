/*
 * Checks which operations are offered for combinations of list, status and task, and then the
 * effect of missing permissions. Results are compared including their order, because the footer
 * displays them in the order returned.
 */
import { ApprovalListSearchType as List, ApprovalStatus as Status } from '../../codes';
import type { ApprovalInstanceRecord } from '../../records';
import { getAvailableApprovalOperations } from './availableOperations';

/**
 * Grants every permission, so an operation that is absent from a row below is withheld because of
 * the list, the status or the task.
 */
const everything = {
  carbonCopyEnable: true,
  remindEnable: true,
  enableRevoke: true,
  forwardEnable: true,
  addAuditor: true,
  rollbackEnable: true,
};

// `keys` holds the expected operations, separated by spaces.
test.each([
  { list: List.TO_BE_HAND, status: Status.ACTIVE, hasTask: true, keys: 'carbonCopy transfer countersign rollback' },
  { list: List.TO_BE_HAND, status: Status.ACTIVE, hasTask: false, keys: 'carbonCopy' },
  { list: List.TO_BE_HAND, status: Status.CANCEL, hasTask: false, keys: 'transfer' },
  { list: List.SEND_BY_ME, status: Status.ACTIVE, hasTask: false, keys: 'revoke reminder carbonCopy' },
  { list: List.SEND_BY_ME, status: Status.PASS, hasTask: false, keys: 'carbonCopy' },
  { list: List.SEND_BY_ME, status: Status.REJECT, hasTask: false, keys: 'carbonCopy' },
  { list: List.SEND_BY_ME, status: Status.PROCESSING, hasTask: false, keys: 'revoke carbonCopy resubmit' },
  { list: List.SEND_BY_ME, status: Status.CANCEL, hasTask: false, keys: '' },
  { list: List.HANDED, status: Status.ACTIVE, hasTask: true, keys: 'carbonCopy' },
  { list: List.CC_TO_ME, status: Status.CANCEL, hasTask: false, keys: '' },
])('for list $list, status $status and task $hasTask, offers: $keys', ({ list, status, hasTask, keys }) => {
  // The cast allows a record with just the fields that the function reads.
  const record = { ...everything, processStatus: status } as ApprovalInstanceRecord;
  expect(getAvailableApprovalOperations(record, list, hasTask).join(' ')).toBe(keys);
});

test('offers only operations that the service allows, except for resubmitting, which is always allowed', () => {
  // Permissions are left undefined here, which has to count as not granted.
  const record = { processStatus: Status.PROCESSING } as ApprovalInstanceRecord;
  expect(getAvailableApprovalOperations(record, List.SEND_BY_ME, false)).toEqual(['resubmit']);
});
