import { getDataOrThrow } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';
import { AppURL } from '../paths';
import { useHttpClientWrap } from '../requests';

export type ApprovalCarbonCopyRequest = {
  processInstanceId: string;
  comment: string;
  attachments: string[];
  /** IDs of the users who receive a copy. */
  cc: string[];
};

/**
 * Sends copies of an approval to other users. Doesn't emit the change event of the other operations, because a copy
 * doesn't change the approval.
 */
export function useCarbonCopy() {
  const write = useHttpClientWrap(toWriteRequest({ url: AppURL.INSTANCE.CARBON_COPY }));

  return {
    request: async (data: ApprovalCarbonCopyRequest) => {
      getDataOrThrow((await write({ data })).data, '操作失败');
    },
  };
}
