import type { AssessSimpleDetail } from '../service/assessments';
import { AppealStatusEnum, AssessStatusEnum } from '../service/codes';
import { FunctionKeys } from '../service/keys';
import { useUser } from '../service/useUser';

/** Where the service tells of each button whether the record allows it. */
const ButtonIndex = { edit: 0, delete: 1, toConfirm: 2, detail: 3, history: 4 } as const;

/** What can be done with an assessment: what the record allows and the user may. */
export function useAssessButtonVisibility(row: AssessSimpleDetail) {
  const { canUseByFunctionKey: may } = useUser();
  const isAllowed = (name: keyof typeof ButtonIndex) => row.button?.[ButtonIndex[name]] === '1';

  return {
    editVisible: isAllowed('edit') && (!needsEditRight(row) || may(FunctionKeys.edit)),
    deleteVisible: isAllowed('delete') && may(FunctionKeys.delete),
    toConfirmVisible: isAllowed('toConfirm') && may(FunctionKeys.confirm),
    detailVisible: isAllowed('detail') && may(FunctionKeys.list),
    historyVisible: isAllowed('history') && may(FunctionKeys.list),
  };
}

const needsEditRight = ({ appealFlag, appealStatus, status }: AssessSimpleDetail) =>
  appealFlag
    ? appealStatus === AppealStatusEnum.AwaitSubmit
    : status === AssessStatusEnum.Draft || status === AssessStatusEnum.AwaitSubmit;
