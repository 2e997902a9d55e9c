import { useCanLaunch } from '@pelloq/audit-center-v2/embedded';
import { useAuditFlag } from '@pelloq/auditflow';
import { announceWrite, type HttpCallOptions, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { writing } from '@pelloq/records/write';
import { emitter } from '@pelloq/ui-kit/emitter';
import { isAxiosError } from 'axios';
import type { AssessDetail } from '../service/assessments';
import { AppealStatusEnum, AssessStatusEnum } from '../service/codes';
import { KEY_REFRESH_APPEAL_LIST, KEYS_OPEN_SUBMISSIONS } from '../service/keys';
import { ownStorage } from '../service/ownStorage';
import { recordOf, resultOf } from '../service/requests';
import { evaluationUser } from '../service/useUser';

export type OpenSubmission = {
  id: number;
  /** Code for the approval, in the approval center or in the older approval flow. */
  nodeCode: string;
  isInCenter: boolean;
  /** Request that saves the record without submitting it. Used to revert the submission. */
  saving: HttpCallOptions & { url: string };
};

/** IDs of the records that are being submitted or reverted right now. */
const busyIds = new Set<number>();

/** Whether a failed request may still have changed the record: there was no response, or a server error. */
const mayHaveSucceeded = (failure: unknown) =>
  isAxiosError(failure) && (failure.response === undefined || failure.response.status >= 500);

/**
 * Submits assessments and starts their approval, which takes two requests. If the second one fails, no one could edit
 * the assessment or submit it again. The submission is then reverted by saving the assessment without submitting it.
 * Until that succeeds, the phone remembers the submission.
 */
export function useOpenSubmissions() {
  const user = evaluationUser.useValue();
  const storage = ownStorage<OpenSubmission[]>(KEYS_OPEN_SUBMISSIONS, user);
  const requestDetail = useHttpClient<ResponseEnvelope<AssessDetail>>(
    writing({ name: 'creditscore', url: '/assess/v1/assessResult/detail', method: 'GET' }),
  );
  const requestSave = useHttpClient<ResponseEnvelope>(writing({ name: 'creditscore' }));
  const canLaunchInCenter = useCanLaunch();
  const { canLaunch: canLaunchInFlow } = useAuditFlag();

  const getAll = () => storage.read() ?? [];
  const isOpen = (id?: number) => getAll().some(each => each.id === id);
  const replace = (id: number | undefined, submission?: OpenSubmission) =>
    storage.write([...getAll().filter(each => each.id !== id), ...(submission ? [submission] : [])]);
  const forget = (id?: number) => isOpen(id) && replace(id);

  /** Reverts a submission, unless its approval has started after all. Returns whether it has. */
  async function revert({ id, nodeCode, isInCenter, saving }: OpenSubmission) {
    const { status, appealStatus } = recordOf((await requestDetail({ params: { id } })).data);
    const isSubmitted = appealStatus
      ? appealStatus === AppealStatusEnum.Processing
      : status === AssessStatusEnum.Approvaling;
    if (!isSubmitted) return false;
    // The approval may have started although the response was lost.
    const canLaunch = isInCenter ? canLaunchInCenter : canLaunchInFlow;
    if (!(await canLaunch(nodeCode, String(id)))) return true;
    resultOf((await requestSave(saving)).data);
    emitter.emit(KEY_REFRESH_APPEAL_LIST);
    announceWrite();
    return false;
  }

  const tryToRevert = (submission: OpenSubmission) =>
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
     * Starts an approval with `launch`, and reverts the submission if the approval doesn't start. To submit an existing
     * record first, pass `submit`, which has to return the record's ID.
     */
    async submitAndLaunch(
      submission: OpenSubmission,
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
        // The service has returned an error, so the record is unchanged and there is nothing to revert. A colleague may
        // have submitted it in the meantime, and that submission must stay.
        if (isUnchanged) replace(id, previous);
        else if (isLaunched) forget(id);
        else isLaunched = await tryToRevert(submission);
        busyIds.delete(id);
      }
      return isLaunched;
    },

    /** Tries again to revert the submissions that could not be reverted before. */
    async revertAll() {
      for (const submission of getAll()) {
        // The user may be submitting this record again in the meantime.
        if (busyIds.has(submission.id)) continue;
        busyIds.add(submission.id);
        await tryToRevert(submission);
        busyIds.delete(submission.id);
      }
    },
  };
}
