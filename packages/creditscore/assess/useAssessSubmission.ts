import { useStableCallback } from '@pelloq/hooks';
import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { checkUploadFiles } from '@pelloq/media/file-upload';
import type { PickerFileItem } from '@pelloq/media/picked-file';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';
import { type AssessOperate, AssessOperateEnum } from '../service/codes';
import { KEY_REFRESH_APPEAL_LIST } from '../service/keys';
import { unwrapEvaluationResponse } from '../service/requests';
import { type RevertibleSubmission, useRevertSubmissionsOnFailure } from './useRevertSubmissionsOnFailure';

type SubmissionOptions = {
  /** ID of the record that the user is editing. */
  recordId?: number;
  files: PickerFileItem[];
  /**
   * Returns the request that saves the assessment. `id` is undefined for a new record. The response must contain the
   * record's ID, either directly or as the first item of a list.
   */
  getRequest: (type: AssessOperate, id?: number) => RevertibleSubmission['saving'];
  /**
   * Called after the assessment has been saved, published or submitted. If the form stays open, call `startNewRecord`,
   * so that the next submission creates another record.
   */
  onWritten?: (startNewRecord: () => void) => void;
};

type Approval = Pick<RevertibleSubmission, 'nodeCode' | 'isInCenter'>;

/** Success messages for actions that only close the form. */
const successMessages: Partial<Record<AssessOperate, string>> = {
  [AssessOperateEnum.save]: '保存成功',
  [AssessOperateEnum.publish]: '发布成功',
};

/**
 * Saves, publishes or submits the assessment in a form. Each form creates only one record, even if its approval fails
 * and the user tries again.
 */
export function useAssessSubmission({ recordId, files, getRequest, onWritten }: SubmissionOptions) {
  const request = useHttpClient<ResponseEnvelope<number | number[]>>(toWriteRequest({ name: 'creditscore' }));
  const written = useRef<{ id?: number; submitted?: string }>({});
  const startNewRecord = () => {
    written.current = {};
  };
  const { emit } = useEmitter(KEY_REFRESH_APPEAL_LIST, (changedId?: number, by?: unknown) => {
    // Closes this form if another form has changed the same record, because this form would overwrite the changes with
    // old data. The other form may have finished saving only after the user had left it.
    if (changedId !== undefined && changedId === recordId && by !== written) onWritten?.(startNewRecord);
  });
  const openSubmissions = useRevertSubmissionsOnFailure();
  const [loading, setLoading] = useState<AssessOperate>();

  const getContent = (type: AssessOperate) => JSON.stringify(getRequest(type));

  /** Saves the record and returns its ID. If saving fails, throws an error with a message for the user. */
  const write = useStableCallback(async (type: AssessOperate) => {
    const content = getContent(type);
    const { id: knownId = recordId, submitted } = written.current;
    if (type === AssessOperateEnum.submit && content === submitted) return knownId;

    setLoading(type);
    try {
      const answer = unwrapEvaluationResponse((await request(getRequest(type, knownId))).data);
      const id = [answer].flat()[0] ?? knownId;
      if (type !== AssessOperateEnum.submit) openSubmissions.forget(id);
      written.current = { id, submitted: type === AssessOperateEnum.submit && id ? content : undefined };
      emit(id, written);
      return id;
    } finally {
      setLoading(undefined);
    }
  });

  const submitForApproval = useStableCallback(
    async (approval: Approval, launch: (id: number) => Promise<boolean | null>) => {
      const submitAndLaunch = (id: number, submitBefore?: () => Promise<number>) =>
        openSubmissions.submitAndLaunch(
          { id, ...approval, saving: getRequest(AssessOperateEnum.save, id) },
          launch,
          submitBefore,
        );
      const { id: knownId = recordId, submitted } = written.current;
      // If the last submission was reverted, the record has to be submitted again.
      if (!openSubmissions.isOpen(knownId)) written.current.submitted = undefined;
      // A submitted record has to be saved as a draft before it can be submitted with other content.
      else if (submitted && submitted !== getContent(AssessOperateEnum.submit)) await write(AssessOperateEnum.save);

      const submit = async () => {
        const id = await write(AssessOperateEnum.submit);
        if (id === undefined) throw new Error();
        return id;
      };
      // A new record has no ID before it is submitted. Its submission can therefore be stored for reverting only
      // afterwards.
      return knownId === undefined ? submitAndLaunch(await submit()) : submitAndLaunch(knownId, submit);
    },
  );

  const { run, running } = useWrite((work: () => Promise<unknown>) => work(), {
    failed: '提交失败，请稍后重试',
    subject: recordId === undefined ? undefined : `assessment ${recordId}`,
  });

  /** Returns whether all attachments have been uploaded. If not, shows a message. */
  function hasAllFiles() {
    const problem = checkUploadFiles(files);
    if (problem) Toast.info(problem);
    return !problem;
  }

  const finish = async (type: AssessOperate) =>
    hasAllFiles() &&
    run(async () => {
      await write(type);
      const message = successMessages[type];
      if (message) Toast.success(message);
      onWritten?.(startNewRecord);
    });

  return {
    /**
     * Submits the assessment and starts its approval. Returns whether the approval has started, and throws an error if
     * the assessment could not be saved.
     */
    submitForApproval,
    hasAllFiles,
    save: () => finish(AssessOperateEnum.save),
    publish: () => finish(AssessOperateEnum.publish),
    /** Submits the record without starting an approval. Used when no approvers have to be selected. */
    submit: () => finish(AssessOperateEnum.submit),
    /**
     * Runs an async function and keeps the form locked until it has finished. Used for actions that do more than save
     * the record.
     */
    runLocked: run,
    /** Action whose request is currently pending. */
    loading,
    /** Whether the form is locked because an action is running. */
    isBusy: running,
    startNewRecord,
  };
}

export type AssessSubmission = ReturnType<typeof useAssessSubmission>;
