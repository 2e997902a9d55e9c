import { dataOf } from '@pelloq/http';
import { writing } from '@pelloq/records/write';
import { AppURL } from '../paths';
import { useHttpClientWrap } from '../requests';

export type ApprovalCarbonCopyRequest = {
  processInstanceId: string;
  comment: string;
  attachments: string[];
  /** Ids of those who get a copy. */
  cc: string[];
};

/** Moves no instance, so other apps' lists aren't told. */
export function useCarbonCopy() {
  const write = useHttpClientWrap(writing({ url: AppURL.INSTANCE.CARBON_COPY }));

  return {
    request: async (data: ApprovalCarbonCopyRequest) => {
      dataOf((await write({ data })).data, '操作失败');
    },
  };
}
