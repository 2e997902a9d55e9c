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
  /** Of its approval, in the approval center or else in the older flow. */
  nodeCode: string;
  isInCenter: boolean;
  /** Saves what was submitted without submitting it. */
  saving: HttpCallOptions & { url: string };
};

/** Those that somebody is busy with. */
const underWay = new Set<number>();

/** Whether a write that failed may have changed something all the same: its answer was lost, or the service broke off. */
const mayHaveArrived = (failure: unknown) =>
  isAxiosError(failure) && (failure.response === undefined || failure.response.status >= 500);

/**
 * An assessment is submitted first, and then its approval launched. If that fails, nobody could change the assessment or
 * submit it again, so it's taken back: saved as before its submission. The phone remembers it until that has succeeded.
 */
export function useOpenSubmissions() {
  const user = evaluationUser.useValue();
  const storage = ownStorage<OpenSubmission[]>(KEYS_OPEN_SUBMISSIONS, user);
  const read = useHttpClient<ResponseEnvelope<AssessDetail>>(
    writing({ name: 'creditscore', url: '/assess/v1/assessResult/detail', method: 'GET' }),
  );
  const write = useHttpClient<ResponseEnvelope>(writing({ name: 'creditscore' }));
  const canLaunchInCenter = useCanLaunch();
  const { canLaunch: canLaunchInFlow } = useAuditFlag();

  const all = () => storage.read() ?? [];
  const isOpen = (id?: number) => all().some(each => each.id === id);
  const replace = (id: number | undefined, submission?: OpenSubmission) =>
    storage.write([...all().filter(each => each.id !== id), ...(submission ? [submission] : [])]);
  const forget = (id?: number) => isOpen(id) && replace(id);

  /** Gives whether the approval has begun after all. */
  async function takeBack({ id, nodeCode, isInCenter, saving }: OpenSubmission) {
    const { status, appealStatus } = recordOf((await read({ params: { id } })).data);
    const isSubmitted = appealStatus
      ? appealStatus === AppealStatusEnum.Processing
      : status === AssessStatusEnum.Approvaling;
    if (!isSubmitted) return false;
    // The launch may have arrived, though its answer didn't.
    const canLaunch = isInCenter ? canLaunchInCenter : canLaunchInFlow;
    if (!(await canLaunch(nodeCode, String(id)))) return true;
    resultOf((await write(saving)).data);
    emitter.emit(KEY_REFRESH_APPEAL_LIST);
    announceWrite();
    return false;
  }

  const takeBackOrKeep = (submission: OpenSubmission) =>
    takeBack(submission).then(
      hasBegun => {
        forget(submission.id);
        return hasBegun;
      },
      () => false,
    );

  return {
    isOpen,
    forget,

    /**
     * Runs `launch`, which gives whether the approval has begun, and takes the submission back if it hasn't. A record that
     * was there before is submitted by `submit`, which gives its id.
     */
    async guard(
      submission: OpenSubmission,
      launch: (id: number) => Promise<boolean | null>,
      submit = async () => submission.id,
    ) {
      const { id } = submission;
      const earlier = all().find(each => each.id === id);
      underWay.add(id);
      replace(id, submission);
      let isRefused = false;
      let isLaunched: boolean | null = false;
      try {
        const submitted = await submit().catch(failure => {
          isRefused = !mayHaveArrived(failure);
          throw failure;
        });
        isLaunched = await launch(submitted);
      } finally {
        // What was refused has changed nothing: the record may have been submitted by a colleague since.
        if (isRefused) replace(id, earlier);
        else if (isLaunched) forget(id);
        else isLaunched = await takeBackOrKeep(submission);
        underWay.delete(id);
      }
      return isLaunched;
    },

    /** Tries again with those that could not be taken back at once. */
    async takeBackOthers() {
      for (const submission of all()) {
        // It may be submitted again while those before it are taken back.
        if (underWay.has(submission.id)) continue;
        underWay.add(submission.id);
        await takeBackOrKeep(submission);
        underWay.delete(submission.id);
      }
    },
  };
}
