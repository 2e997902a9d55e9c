import type { AssessSimpleDetail } from '../service/assessments';
import { AppealStatusEnum, AssessStatusEnum } from '../service/codes';
import { FunctionKeys } from '../service/keys';
import { useUser } from '../service/useUser';

/** Position of each button's flag in the `button` string of a record. */
const ButtonIndex = { edit: 0, delete: 1, toConfirm: 2, detail: 3, history: 4 } as const;

/** Returns which buttons to show for an assessment. This depends on the record and on the user's permissions. */
export function useAssessButtonVisibility(row: AssessSimpleDetail) {
  const { canUseByFunctionKey: hasPermission } = useUser();
  const isAllowed = (name: keyof typeof ButtonIndex) => row.button?.[ButtonIndex[name]] === '1';

  return {
    editVisible: isAllowed('edit') && (!needsEditPermission(row) || hasPermission(FunctionKeys.edit)),
    deleteVisible: isAllowed('delete') && hasPermission(FunctionKeys.delete),
    toConfirmVisible: isAllowed('toConfirm') && hasPermission(FunctionKeys.confirm),
    detailVisible: isAllowed('detail') && hasPermission(FunctionKeys.list),
    historyVisible: isAllowed('history') && hasPermission(FunctionKeys.list),
  };
}

const needsEditPermission = ({ appealFlag, appealStatus, status }: AssessSimpleDetail) =>
  appealFlag
    ? appealStatus === AppealStatusEnum.AwaitSubmit
    : status === AssessStatusEnum.Draft || status === AssessStatusEnum.AwaitSubmit;
