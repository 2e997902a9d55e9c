import type { AssessSimpleDetail } from '../service/assessments';
import { AppealStatusEnum, AssessStatusEnum } from '../service/codes';
import { useCreditNavigation } from '../useCreditNavigation';

/** Where the buttons of an assessment lead. */
export function useAssessRouting(row: AssessSimpleDetail) {
  const { navigate } = useCreditNavigation();
  const { appealFlag, appealStatus, status } = row;

  function editPressed() {
    if (appealFlag) {
      if (appealStatus === AppealStatusEnum.AwaitSubmit) navigate('CreditscoreAppealSubmitScreen', row);
      return;
    }
    if (status === AssessStatusEnum.Draft) navigate('CreditscoreAddScreen', row);
    if (status === AssessStatusEnum.AwaitSubmit || status === AssessStatusEnum.Dismissed) {
      navigate('CreditscorePlusscoreSubmitScreen', row);
    }
  }

  return {
    editPressed,
    confirmPressed: () =>
      navigate(appealFlag ? 'CreditscoreAppealConfirmScreen' : 'CreditscorePlusscoreConfirmScreen', { data: row }),
    detailPressed: () => navigate('CreditscoreDetailScreen', { data: row }),
    historyPressed: () => navigate('CreditscoreDetailScreen', { data: row, history: true }),
  };
}
