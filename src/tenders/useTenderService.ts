import {
  getDataOrThrow,
  getErrorUnlessSuccess,
  type HttpCallOptions,
  type ResponseEnvelope,
  useHttpClient,
} from '@pelloq/http';
import { wasErrorShown } from '@pelloq/http/core';
import { useUserOrgCodeOrDefault } from '@pelloq/records/rights';
import { Toast } from '@pelloq/ui-kit/toast';
import { AppURL } from '../constants';
import type { TenderRecord, TenderSource } from './tender';

const { tenderDetail, collectTender, cancelCollectTender, cancelCollectTenderById, isCollectTender } =
  AppURL.PUBLIC_TENDER;

/** Option for write requests, which have to complete even if the user leaves the screen. */
const write = { allowCancel: false };

/** Requests to the service for public tenders. Error messages of the service are shown as toasts. */
export function useTenderService() {
  const request = useHttpClient({ name: 'pelloqmt' });
  const orgCode = useUserOrgCodeOrDefault();

  async function tryRequest(options: HttpCallOptions): Promise<ResponseEnvelope> {
    try {
      return (await request(options)).data ?? {};
    } catch (failure) {
      return wasErrorShown(failure) ? { message: '' } : {};
    }
  }

  async function send(options: HttpCallOptions) {
    const body = await tryRequest(options);
    Toast.fail(getErrorUnlessSuccess({ data: body })?.message);
    return body;
  }

  return {
    queryTenderInfo: async (query: { tenderCode: string; source?: TenderSource }) => {
      const { success, data } = await send({ url: tenderDetail, params: { ...query, orgCode, isSubLevel: 1 } });
      return success && data ? (data as TenderRecord) : undefined;
    },
    queryIsFavorite: async (code: string) => {
      const { success, data } = await send({ url: `${isCollectTender}/:code`, parameters: { code } });
      return success === true && data === true;
    },
    /** Adds a tender to the favourites. Returns whether it succeeded. */
    toAddCollect: async (data: { tenderCode: string; dataSourceType?: TenderSource }) =>
      (await send({ ...write, url: collectTender, method: 'POST', data })).success === true,
    /** Removes a tender from the favourites. Returns whether it succeeded. */
    toDelCollect: async (code: string) =>
      (await send({ ...write, url: `${cancelCollectTenderById}/:code`, method: 'DELETE', parameters: { code } }))
        .success === true,
    /**
     * Removes several favourites. Rejects with the service's error message, or with `defaultMessage` if there is none.
     */
    async toBatchDelCollect(codes: string[], defaultMessage: string) {
      const { data: body } = await request({ ...write, url: cancelCollectTender, method: 'POST', data: codes });
      if ((getDataOrThrow(body, defaultMessage) ?? false) === false) throw new Error(defaultMessage);
    },
  };
}
