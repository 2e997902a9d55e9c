import { dataOf } from '@pelloq/http';
import { writing } from '@pelloq/records/write';
import { ApprovalStatus } from '../codes';
import { AppURL } from '../paths';
import type { ApprovalInstanceRecord } from '../records';
import { useHttpClientWrap } from '../requests';

/** Whether a business record has no approval, or only one that came to nothing. Answers also when the user has left. */
export function useCanLaunch() {
  const readId = useHttpClientWrap<string>(writing({ url: AppURL.INSTANCE.LAST_INSTANCE_ID }));
  const readRecord = useHttpClientWrap<ApprovalInstanceRecord>(writing({ url: AppURL.INSTANCE.RECORD }));

  return async (auditNodeCode: string, bizId: string) => {
    // The service also refuses when there is none.
    const { data: processInstanceId } = (await readId({ data: { auditNodeCode, bizId } })).data;
    if (!processInstanceId) return true;
    const status = dataOf((await readRecord({ data: { processInstanceId } })).data)?.processStatus;
    return status === ApprovalStatus.REJECT || status === ApprovalStatus.CANCEL;
  };
}
