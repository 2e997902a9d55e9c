import { useCheckCanSubmitForApproval } from '@pelloq/audit-center-v2/embedded';
import { useAuditFlag } from '@pelloq/auditflow';
import { type HttpCallOptions, invalidateRecords, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';
import { emitter } from '@pelloq/ui-kit/emitter';
import { isAxiosError } from 'axios';
import type { AssessDetail } from '../service/assessments';
import { AppealStatusEnum, AssessStatusEnum } from '../service/codes';
import { createUserStorage } from '../service/createUserStorage';
import { KEY_REFRESH_APPEAL_LIST, KEYS_OPEN_SUBMISSIONS } from '../service/keys';
import { getRequiredData, unwrapEvaluationResponse } from '../service/requests';
import { evaluationServiceUserData } from '../service/useUser';

export type RevertibleSubmission = {
  id: number;
  /**
   * Tells the approval system what is being approved. The approval center and the older approval flow have different
   * codes.
   */
  nodeCode: string;
  isInCenter: boolean;
  /** Request that saves the record without submitting it. Used to revert the submission. */
  saving: HttpCallOptions & { url: string };
};

/** IDs of the records that are currently being submitted or reverted. */
const busyIds = new Set<number>();

/** Whether a failed request may still have changed the record: there was no response, or a server error. */
const mayHaveSucceeded = (failure: unknown) =>
  isAxiosError(failure) && (failure.response === undefined || failure.response.status >= 500);

/**
 * Submits an assessment, then starts its approval with a second request. If the approval doesn't start, no one could
 * edit the assessment or submit it again. The submission is therefore reverted by saving the assessment as a draft.
 * Until this has succeeded, the submission is stored on the device.
 */
export function useRevertSubmissionsOnFailure() {
  const user = evaluationServiceUserData.useValue();
  const storage = createUserStorage<RevertibleSubmission[]>(KEYS_OPEN_SUBMISSIONS, user);
  const requestDetail = useHttpClient<ResponseEnvelope<AssessDetail>>(
    toWriteRequest({ name: 'creditscore', url: '/assess/v1/assessResult/detail', method: 'GET' }),
  );
  const requestSave = useHttpClient<ResponseEnvelope>(toWriteRequest({ name: 'creditscore' }));
  const canLaunchInCenter = useCheckCanSubmitForApproval();
  const { canLaunch: canLaunchInFlow } = useAuditFlag();

  const getAll = () => storage.read() ?? [];
  const isOpen = (id?: number) => getAll().some(each => each.id === id);
  const replace = (id: number | undefined, submission?: RevertibleSubmission) =>
    storage.write([...getAll().filter(each => each.id !== id), ...(submission ? [submission] : [])]);
  const forget = (id?: number) => isOpen(id) && replace(id);

  /** Reverts a submission if its approval hasn't started. Returns whether the approval has started. */
  async function revert({ id, nodeCode, isInCenter, saving }: RevertibleSubmission) {
    const { status, appealStatus } = getRequiredData((await requestDetail({ params: { id } })).data);
    const isSubmitted = appealStatus
      ? appealStatus === AppealStatusEnum.Processing
      : status === AssessStatusEnum.Approvaling;
    if (!isSubmitted) return false;
    // If an approval can't be started now, it has already started, and only the response to the request was lost.
    const canLaunch = isInCenter ? canLaunchInCenter : canLaunchInFlow;
    if (!(await canLaunch(nodeCode, String(id)))) return true;
    unwrapEvaluationResponse((await requestSave(saving)).data);
    emitter.emit(KEY_REFRESH_APPEAL_LIST);
    invalidateRecords();
    return false;
  }

  const tryToRevert = (submission: RevertibleSubmission) =>
    revert(submission).then(
      hasStarted => {
        forget(submission.id);
        return hasStarted;
      },
      () => false,
    );

  return {
    isOpen,
    forget,

    /**
     * Submits a record with `submit`, then starts its approval with `launch`. Reverts the submission if the approval
     * doesn't start. `submit` has to return the record's ID. Omit `submit` if the record has already been submitted.
     */
    async submitAndLaunch(
      submission: RevertibleSubmission,
      launch: (id: number) => Promise<boolean | null>,
      submit = async () => submission.id,
    ) {
      const { id } = submission;
      const previous = getAll().find(each => each.id === id);
      busyIds.add(id);
      replace(id, submission);
      let isUnchanged = false;
      let isLaunched: boolean | null = false;
      try {
        const submitted = await submit().catch(failure => {
          isUnchanged = !mayHaveSucceeded(failure);
          throw failure;
        });
        isLaunched = await launch(submitted);
      } finally {
        // If the service has rejected the submission, the record is unchanged and there is nothing to revert. Reverting
        // it anyway could undo the submission of a colleague.
        if (isUnchanged) replace(id, previous);
        else if (isLaunched) forget(id);
        else isLaunched = await tryToRevert(submission);
        busyIds.delete(id);
      }
      return isLaunched;
    },

    /** Reverts the submissions that are still stored on the device, because reverting them has failed before. */
    async revertAll() {
      for (const submission of getAll()) {
        // Skips records that the user is submitting again at the moment.
        if (busyIds.has(submission.id)) continue;
        busyIds.add(submission.id);
        await tryToRevert(submission);
        busyIds.delete(submission.id);
      }
    },
  };
}
