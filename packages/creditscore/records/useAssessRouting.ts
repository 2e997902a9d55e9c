/*
 * Chooses which screen opens for each button on an assessment's card, depending on whether it has
 * an appeal and on its status.
 */
import type { AssessSimpleDetail } from '../service/assessments';
import { AppealStatusEnum, AssessStatusEnum } from '../service/codes';
import { useCreditNavigation } from '../useCreditNavigation';

/** Returns the press handlers for the buttons of an assessment's card. Each handler opens a screen. */
export function useAssessRouting(row: AssessSimpleDetail) {
  const { push } = useCreditNavigation();
  const { appealFlag, appealStatus, status } = row;

  // For a record with an appeal only `appealStatus` counts, and the early return keeps `status`
  // from opening a second screen. Other statuses than those tested open nothing.
  function editPressed() {
    if (appealFlag) {
      if (appealStatus === AppealStatusEnum.AwaitSubmit) push('CreditscoreAppealSubmitScreen', row);
      return;
    }
    if (status === AssessStatusEnum.Draft) push('CreditscoreAddScreen', row);
    if (status === AssessStatusEnum.AwaitSubmit || status === AssessStatusEnum.Dismissed) {
      push('CreditscorePlusscoreSubmitScreen', row);
    }
  }

  return {
    editPressed,
    // The confirm and detail screens expect the record under `data`, whereas the edit screens take
    // it as their whole parameters.
    confirmPressed: () =>
      push(appealFlag ? 'CreditscoreAppealConfirmScreen' : 'CreditscorePlusscoreConfirmScreen', { data: row }),
    detailPressed: () => push('CreditscoreDetailScreen', { data: row }),
    historyPressed: () => push('CreditscoreDetailScreen', { data: row, history: true }),
  };
}
