import { useStable } from '@pelloq/hooks';
import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { checkUploadFiles } from '@pelloq/media/file-upload';
import type { PickerFileItem } from '@pelloq/media/picked-file';
import { useWrite, writing } from '@pelloq/records/write';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import { useRef, useState } from 'react';
import { type AssessOperate, AssessOperateEnum } from '../service/codes';
import { KEY_REFRESH_APPEAL_LIST } from '../service/keys';
import { resultOf } from '../service/requests';
import { type OpenSubmission, useOpenSubmissions } from './useOpenSubmissions';

type SubmissionOptions = {
  /** The record that is edited. */
  recordId?: number;
  /** What is attached. */
  files: PickerFileItem[];
  /**
   * What writes the assessment; `id` is that of the record if there is one already. The answer is the record's id, or a list
   * that begins with it.
   */
  requestOf: (type: AssessOperate, id?: number) => OpenSubmission['saving'];
  /** Called after `save`, `publish` and `submit`. A form that stays open calls `startAnew`: its next one is another record. */
  onWritten?: (startAnew: () => void) => void;
};

type Approval = Pick<OpenSubmission, 'nodeCode' | 'isInCenter'>;

/** Told where the form just closes. */
const outcomes: Partial<Record<AssessOperate, string>> = {
  [AssessOperateEnum.save]: '保存成功',
  [AssessOperateEnum.publish]: '发布成功',
};

/**
 * Writes an assessment: as a draft, for all to see, or on its way to an approval. One form makes one record, however
 * often its approval fails and the user tries again.
 */
export function useSubmission({ recordId, files, requestOf, onWritten }: SubmissionOptions) {
  const request = useHttpClient<ResponseEnvelope<number | number[]>>(writing({ name: 'creditscore' }));
  const written = useRef<{ id?: number; submitted?: string }>({});
  const startAnew = () => {
    written.current = {};
  };
  const { emit } = useEmitter(KEY_REFRESH_APPEAL_LIST, (changedId?: number, by?: unknown) => {
    // Sent by a form that has been left: this one would write back what the record held before.
    if (changedId !== undefined && changedId === recordId && by !== written) onWritten?.(startAnew);
  });
  const openSubmissions = useOpenSubmissions();
  const [loading, setLoading] = useState<AssessOperate>();

  const contentFor = (type: AssessOperate) => JSON.stringify(requestOf(type));

  /** Gives the record's id, or fails with what to tell the user. */
  const write = useStable(async (type: AssessOperate) => {
    const content = contentFor(type);
    const { id: knownId = recordId, submitted } = written.current;
    if (type === AssessOperateEnum.submit && content === submitted) return knownId;

    setLoading(type);
    try {
      const answer = resultOf((await request(requestOf(type, knownId))).data);
      const id = [answer].flat()[0] ?? knownId;
      if (type !== AssessOperateEnum.submit) openSubmissions.forget(id);
      written.current = { id, submitted: type === AssessOperateEnum.submit && id ? content : undefined };
      emit(id, written);
      return id;
    } finally {
      setLoading(undefined);
    }
  });

  const submitInto = useStable(async (approval: Approval, launch: (id: number) => Promise<boolean | null>) => {
    const guard = (id: number, submitBefore?: () => Promise<number>) =>
      openSubmissions.guard({ id, ...approval, saving: requestOf(AssessOperateEnum.save, id) }, launch, submitBefore);
    const { id: knownId = recordId, submitted } = written.current;
    // It may have been taken back since.
    if (!openSubmissions.isOpen(knownId)) written.current.submitted = undefined;
    // What waits for its approval can't be submitted with other content until it has been saved.
    else if (submitted && submitted !== contentFor(AssessOperateEnum.submit)) await write(AssessOperateEnum.save);

    const submit = async () => {
      const id = await write(AssessOperateEnum.submit);
      if (id === undefined) throw new Error();
      return id;
    };
    // Until a new one has been submitted there is no record that could be left without its approval.
    return knownId === undefined ? guard(await submit()) : guard(knownId, submit);
  });

  const { run, running } = useWrite((work: () => Promise<unknown>) => work(), {
    failed: '提交失败，请稍后重试',
    subject: recordId === undefined ? undefined : `assessment ${recordId}`,
  });

  /** Tells the user what is missing, if a file is. */
  function hasAllFiles() {
    const obstacle = checkUploadFiles(files);
    if (obstacle) Toast.info(obstacle);
    return !obstacle;
  }

  const finish = async (type: AssessOperate) =>
    hasAllFiles() &&
    run(async () => {
      await write(type);
      const outcome = outcomes[type];
      if (outcome) Toast.success(outcome);
      onWritten?.(startAnew);
    });

  return {
    /**
     * Writes the assessment and has its approval launched. Gives whether that has begun, and fails when the assessment could
     * not be written.
     */
    submitInto,
    hasAllFiles,
    save: () => finish(AssessOperateEnum.save),
    publish: () => finish(AssessOperateEnum.publish),
    /** For what needs nobody to be named who approves it. */
    submit: () => finish(AssessOperateEnum.submit),
    /** Keeps the form locked while it runs, for what takes more than writing the record. */
    runLocked: run,
    /** What is being written. */
    loading,
    /** Nothing can be pressed meanwhile. */
    isBusy: running,
    startAnew,
  };
}

export type Submission = ReturnType<typeof useSubmission>;
