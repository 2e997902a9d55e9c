import type { AssessSimpleDetail } from '../service/assessments';
import { AppealStatusEnum, AssessStatusEnum } from '../service/codes';
import { PermissionKeys } from '../service/keys';
import { useUser } from '../service/useUser';

/** Position of each button's flag in the `button` string of a record. */
const ButtonIndex = { edit: 0, delete: 1, toConfirm: 2, detail: 3, history: 4 } as const;

/** Returns which buttons to show for an assessment. This depends on the record and on the user's permissions. */
export function useAssessButtonVisibility(row: AssessSimpleDetail) {
  const { canUseByFunctionKey: hasPermission } = useUser();
  const isAllowed = (name: keyof typeof ButtonIndex) => row.button?.[ButtonIndex[name]] === '1';

  return {
    editVisible: isAllowed('edit') && (!needsEditPermission(row) || hasPermission(PermissionKeys.edit)),
    deleteVisible: isAllowed('delete') && hasPermission(PermissionKeys.delete),
    toConfirmVisible: isAllowed('toConfirm') && hasPermission(PermissionKeys.confirm),
    detailVisible: isAllowed('detail') && hasPermission(PermissionKeys.list),
    historyVisible: isAllowed('history') && hasPermission(PermissionKeys.list),
  };
}

const needsEditPermission = ({ appealFlag, appealStatus, status }: AssessSimpleDetail) =>
  appealFlag
    ? appealStatus === AppealStatusEnum.AwaitSubmit
    : status === AssessStatusEnum.Draft || status === AssessStatusEnum.AwaitSubmit;
