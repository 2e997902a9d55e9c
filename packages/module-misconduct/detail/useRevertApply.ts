import { getDataOrThrow, useHttpClient } from '@pelloq/http';
import { toWriteRequest, useWrite } from '@pelloq/records/write';
import { emitter } from '@pelloq/ui-kit/emitter';
import { KEY_REFRESH_MISCONDUCT_STATUS } from '../codes';
import { AppURL } from '../paths';
import type { MisconductAttachment, MisconductDetail } from './record';

type RevertApplication = { revertApplyReason: string; revertApplyAttachmentList: MisconductAttachment[] };

/**
 * Submits the application to revert a misconduct record. While it is being submitted, no second application for the
 * same record can be sent.
 */
export function useRevertApply(supBadBehaviorNo: string, record?: MisconductDetail) {
  const request = useHttpClient(toWriteRequest({ name: 'dorvel', url: AppURL.MODULE_MISCONDUCT.APPLY }));

  return useWrite(
    async (application: RevertApplication) => {
      getDataOrThrow((await request({ data: { needAudit: false, ...application, supBadBehaviorNo } })).data);
      emitter.emit(KEY_REFRESH_MISCONDUCT_STATUS);
    },
    {
      done: '提交成功',
      failed: '提交失败',
      sentence: reason => `提交失败：${reason}`,
      plain: true,
      subject: `misconduct ${supBadBehaviorNo}`,
      record,
    },
  );
}
