import { type ResponseEnvelope, useHttpClient } from '@pelloq/http';
import { toWriteRequest } from '@pelloq/records/write';
import type { AxiosResponse } from 'axios';
import { AppURL } from '../constants';
import { notifyFavouritesChanged } from '../tenders/favouriteState';

const CHUNK = 20;

/**
 * Adds and removes favourite tenders through the account service, for other apps that share this code. This app's own
 * screens use `useTenderService`.
 */
export function useCollectTender() {
  const requestAdd = useHttpClient(toWriteRequest({ url: AppURL.TENDER.COLLECT_TENDER }));
  const requestRemove = useHttpClient(toWriteRequest({ url: AppURL.TENDER.DEL_COLLECT_TENDER }));

  async function add({ bizTenderCode }: { bizTenderCode: string }) {
    const result = await toResult(requestAdd({ data: { tenderCode: bizTenderCode } }));
    if (result.success) notifyFavouritesChanged();
    return result;
  }

  /**
   * Removes the favourites in chunks and stops at the first error. Returns the removed chunks and the error message.
   */
  async function remove(ids: (string | number)[]) {
    const success: (typeof ids)[] = [];
    let desc: string | undefined;
    for (let start = 0; start < ids.length && desc === undefined; start += CHUNK) {
      const idList = ids.slice(start, start + CHUNK);
      const result = await toResult(requestRemove({ data: { idList } }));
      if (result.success) success.push(idList);
      else desc = result.desc ?? '';
    }
    notifyFavouritesChanged();
    return { success, desc };
  }

  return { add, remove };
}

async function toResult(call: Promise<AxiosResponse<ResponseEnvelope | undefined>>): Promise<ResponseEnvelope> {
  try {
    const { data, status } = await call;
    return { success: false, desc: String(status), ...data };
  } catch (error) {
    return { success: false, desc: (error as Error).message };
  }
}
