/*
 * Keeps the explanation of an appeal, checks the form and sends it with the attached files. The
 * files aren't part of the state: the caller passes them to `submit`, which validates them and
 * hands them to the write.
 */
import { getDataOrThrow, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { checkUploadFiles } from '@pelloq/media/file-upload';
import type { PickerFileItem } from '@pelloq/media/picked-file';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { emitter } from '@pelloq/ui-kit/emitter';
import { Toast } from '@pelloq/ui-kit/toast';
import { useState } from 'react';
import { useRuleEngine } from '../rules/useRuleEngine';
import { KEY_REFRESH_APPEAL_LIST, KEY_REFRESH_ASSESS_LIST } from '../service/keys';

/**
 * Form state of a supplier's appeal against an assessment result. `submit` returns whether the appeal was sent
 * successfully.
 */
export function useResultAppeal(oldResultId: number) {
  const [explainReason, setExplainReason] = useState('');
  const { imagelist2attachmentDto } = useRuleEngine();
  const request = useHttpClient<ResponseEnvelope>(
    toWriteRequest({ name: 'creditscore', url: '/supplier/wb/assessResult/resultAppeal' }),
  );

  const { run, running } = useWrite(
    async (files: PickerFileItem[]) => {
      const data = { explainReason, attachments: imagelist2attachmentDto(files), oldResultId };
      // Has to come before the events: if it throws, neither list is told to refresh and the write
      // counts as failed.
      getDataOrThrow((await request({ data })).data);
      emitter.emit(KEY_REFRESH_APPEAL_LIST, oldResultId);
      emitter.emit(KEY_REFRESH_ASSESS_LIST);
    },
    { subject: `appeal ${oldResultId}`, done: '申诉成功', failed: '申诉失败' },
  );

  // Returns the first problem as a text for the user. An explanation of spaces alone counts as
  // empty, and the files themselves are checked last.
  function findProblem(files: PickerFileItem[]) {
    if (files.length === 0) return '请上传申诉材料';
    if (!explainReason.trim()) return '请输入申诉说明';
    return checkUploadFiles(files);
  }

  return {
    explainReason,
    setExplainReason,
    running,
    // With a problem, shows it and returns false without sending a request.
    async submit(files: PickerFileItem[]) {
      const problem = findProblem(files);
      if (!problem) return run(files);
      Toast.info(problem);
      return false;
    },
  };
}
