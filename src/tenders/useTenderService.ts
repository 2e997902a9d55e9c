import { dataOf, errorBySuccess, type HttpCallOptions, type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { wasTold } from '@pelloq/http/core';
import { useTenderOrgCode } from '@pelloq/records/rights';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../constants';
import type { TenderRecord, TenderSource } from './tender';

const { tenderDetail, collectTender, cancelCollectTender, cancelCollectTenderById, isCollectTender } =
  AppURL.PUBLIC_TENDER;

/** Sent to its end, also when the user leaves at once. */
const write = { allowCancel: false };

/** The public tenders' service. What the service refuses it says itself. */
export function useTenderService() {
  const request = useHttpClient({ name: 'pelloqmt' });
  const orgCode = useTenderOrgCode();

  async function ask(options: HttpCallOptions): Promise<ResponseEnvelope> {
    try {
      return (await request(options)).data ?? {};
    } catch (failure) {
      return wasTold(failure) ? { message: '' } : {};
    }
  }

  async function tell(options: HttpCallOptions) {
    const answer = await ask(options);
    Toast.fail(errorBySuccess({ data: answer })?.message);
    return answer;
  }

  return {
    queryTenderInfo: async (query: { tenderCode: string; source?: TenderSource }) => {
      const { success, data } = await tell({ url: tenderDetail, params: { ...query, orgCode, isSubLevel: 1 } });
      return success && data ? (data as TenderRecord) : undefined;
    },
    queryIsFavorite: async (code: string) => {
      const { success, data } = await tell({ url: `${isCollectTender}/:code`, parameters: { code } });
      return success === true && data === true;
    },
    /** Whether the tender is a favourite now. */
    toAddCollect: async (data: { tenderCode: string; dataSourceType?: TenderSource }) =>
      (await tell({ ...write, url: collectTender, method: 'POST', data })).success === true,
    /** Whether the tender is none any more. */
    toDelCollect: async (code: string) =>
      (await tell({ ...write, url: `${cancelCollectTenderById}/:code`, method: 'DELETE', parameters: { code } }))
        .success === true,
    /** Rejects with what the service says, or else with `otherwise`. */
    async toBatchDelCollect(codes: string[], otherwise: string) {
      const { data: answer } = await request({ ...write, url: cancelCollectTender, method: 'POST', data: codes });
      if ((dataOf(answer, otherwise) ?? false) === false) throw new Error(otherwise);
    },
  };
}
